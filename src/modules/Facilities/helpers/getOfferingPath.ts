import { getBrandConfig } from '@/helpers/brand/getBrandConfig'
import { getModulePath } from '@/helpers/modules/getModulePath'
import type { SiteService } from '@/helpers/modules/SiteService'
import { SERVICE } from '@/helpers/modules/service'
import { getFacilityType } from '../api/getFacilityType'
import type { Facility } from '../types/Facility'
import { FacilityType } from '../types/FacilityType'

const getMenuPath = (id: string) =>
  getBrandConfig({
    default: getModulePath('Menu'),
    rudozuzer: `${getModulePath('Menus')}/${encodeURIComponent(id)}/products`,
  })

/** Where one sees what a facility offers: a page of its own, or one of the app. */
export const getOfferingPath = (facility: Facility, services: SiteService[]) => {
  if (facility.externalUrl) return facility.externalUrl
  if (getFacilityType(facility) !== FacilityType.FoodNonRetail) return getModulePath('Order')
  const hasMenus = services.some(({ name }) => name === SERVICE.FOOD_MENUS)
  return hasMenus ? getModulePath('Menus') : getMenuPath(facility.id)
}
