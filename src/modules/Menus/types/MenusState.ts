import type { SiteItems } from '@/helpers/siteItems/SiteItems'
import type { Facility } from '@/modules/Facilities/types/Facility'
import type { FacilityMenu } from '@/modules/Shop/types/FacilityMenu'

export interface MenusOfFacility {
  facilityId: string
  /** Such as "2023-02-10". */
  date: string
  menus: FacilityMenu[]
}

export interface MenusState {
  foodFacilities: SiteItems<Facility>
  /** The last ones that were asked for, the latest answer first. */
  menus: MenusOfFacility[]
}

declare module '@/helpers/store/types' {
  interface RootState {
    Menus?: MenusState
  }
}
