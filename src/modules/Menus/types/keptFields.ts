/*
 * Gives the schemas for the parts of MenusState that are kept: facilities by site, and the list of
 * menus with their facility and day. They have to match the types of the state.
 */
import { object, string } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import { siteItemsOf } from '@/helpers/siteItems/siteItemsOf'
import { Facility } from '@/modules/Facilities/types/Facility'
import { FacilityMenu } from '@/modules/Shop/types/FacilityMenu'
import type { MenusState } from './MenusState'

export const keptFields: KeptFields<MenusState> = {
  answers: {
    foodFacilities: object(siteItemsOf(Facility)),
    menus: listOf(object({ facilityId: string(), date: string(), menus: listOf(FacilityMenu) })),
  },
}
