/*
 * Keeps the food facilities by site and the latest menus by facility and day. Each case returns a
 * new state and leaves the old one untouched.
 */
import { putSiteItems } from '@/helpers/siteItems/putSiteItems'
import type { MenusAction } from '../types/MenusAction'
import type { MenusState } from '../types/MenusState'

const initialState: MenusState = { foodFacilities: { data: {}, list: {} }, menus: [] }

/** Enough to go back and forth between a few restaurants without a network. */
const maxMenus = 5

export const menusReducer = (state = initialState, action: MenusAction): MenusState => {
  switch (action.type) {
    case 'GET_FOOD_FACILITIES_SUCCESS': {
      const { siteId, foodFacilities } = action
      return {
        ...state,
        foodFacilities: putSiteItems(state.foodFacilities, siteId, foodFacilities),
      }
    }
    case 'FETCH_PRODUCTS_SUCCESS': {
      const { facilityId, date, menus } = action
      // Drops the earlier answer for the same facility and day, so that a pair occurs once at
      // most.
      const others = state.menus.filter(
        known => known.facilityId !== facilityId || known.date !== date,
      )
      // The newest goes first and the cut is at the end: with five known, a sixth pair pushes out
      // the one answered longest ago.
      return { ...state, menus: [{ facilityId, date, menus }, ...others].slice(0, maxMenus) }
    }
    default:
      return state
  }
}
