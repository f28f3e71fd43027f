import { getMenuDay } from '@/modules/Order/mockResponse/createMenus'
import { Fault } from '../Fault.ts'
import type { World } from '../world.ts'
import { getMenus } from './getMenus.ts'

/** The menu that a call names: it has to be one that can be ordered from. */
export const findMenu = (world: World, siteId: string, menuId: number) => {
  const menu = getMenus(world, siteId, getMenuDay(menuId)).find(({ id }) => id === menuId)
  if (!menu?.isOrderable) throw new Fault(`Nothing can be ordered from menu ${menuId} at ${siteId}`)
  return menu
}
