/*
 * Chooses the page that shows what a facility offers, from its own address, its type and the
 * services of the site. The result is undefined when none of them leads anywhere.
 */
import { getModulePath } from '@/helpers/modules/getModulePath'
import { getServingModule } from '@/helpers/modules/getServingModule'
import { getMenuPath } from '@/helpers/modules/paths/getMenuPath'
import { menuPaths } from '@/helpers/modules/paths/menuPaths'
import type { SiteService } from '@/helpers/modules/SiteService'
import { SERVICE } from '@/helpers/modules/service'
import { fillPath } from '@/helpers/navigation/fillPath'
import { getFacilityType } from '../api/getFacilityType'
import type { Facility } from '../types/Facility'
import { FacilityType } from '../types/FacilityType'

/** Where one sees what a facility offers: a page of its own, or one of those that the site has. */
export const getOfferingPath = (facility: Facility, services: SiteService[]) => {
  const { id: facilityId, externalUrl } = facility
  // Comes first, so a page of its own wins over whatever the site has.
  if (externalUrl) return externalUrl
  const find = (service: SERVICE) => services.find(({ name }) => name === service)
  // Undefined without the service, which lets `??` below move on to the other path.
  const order = find(SERVICE.FOOD_ORDER) && getModulePath('Order')
  const menu = find(SERVICE.FOOD_MENU) && getModulePath('Menu')
  // Other types, unknown ones included, prefer ordering and never reach the menus of the shop.
  if (getFacilityType(facility) !== FacilityType.FoodNonRetail) return order ?? menu
  const menus = find(SERVICE.FOOD_MENUS)
  if (!menus) return menu ?? order
  // The module that serves the menus decides which of the two path forms is used.
  return getServingModule(menus, 'code') === 'Shop'
    ? getMenuPath({ facilityId })
    : fillPath(menuPaths.Menus, { facilityId })
}
