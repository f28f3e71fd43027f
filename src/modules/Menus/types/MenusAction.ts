/*
 * Types the two successful answers as actions, each with what it was asked for, and adds them to
 * the store's Actions.
 */
import type { Facility } from '@/modules/Facilities/types/Facility'
import type { MenusOfFacility } from './MenusState'

export type MenusAction =
  | { type: 'GET_FOOD_FACILITIES_SUCCESS'; siteId: string; foodFacilities: Facility[] }
  | ({ type: 'FETCH_PRODUCTS_SUCCESS' } & MenusOfFacility)

declare module '@/helpers/store/types' {
  interface Actions {
    Menus: MenusAction
  }
}
