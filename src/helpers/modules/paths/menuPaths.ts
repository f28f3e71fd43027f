import { getModulePath } from '../getModulePath'

/** What a facility offers, by the module that shows it: facilities lead there as well. */
export const menuPaths = {
  Menus: `${getModulePath('Menus')}/:facilityId/products`,
  Shop: `${getModulePath('Shop')}/products`,
} as const
