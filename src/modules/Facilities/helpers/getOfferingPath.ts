import { getBrandConfig } from '@/helpers/brand/getBrandConfig'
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

/** Where one sees what a facility offers: a page of its own, or one of the app. */
export const getOfferingPath = (facility: Facility, services: SiteService[]) => {
  const { id: facilityId, externalUrl } = facility
  if (externalUrl) return externalUrl
  if (getFacilityType(facility) !== FacilityType.FoodNonRetail) return getModulePath('Order')
  const menus = services.find(({ name }) => name === SERVICE.FOOD_MENUS)
  if (menus && getServingModule(menus, 'code') === 'Shop') return getMenuPath({ facilityId })
  const ownMenu = fillPath(menuPaths.Menus, { facilityId })
  return menus ? ownMenu : getBrandConfig({ default: getModulePath('Menu'), rudozuzer: ownMenu })
}
