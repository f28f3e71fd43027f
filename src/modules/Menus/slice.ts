/*
 * Holds the requests, the actions and the state of the Menus module. A successful answer is
 * dispatched together with the arguments of its request, and the reducer files it under them:
 * facilities by site, menus by facility and day. Components then read it from the store under
 * `Menus`.
 */
import { object, string } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import { putSiteItems } from '@/helpers/siteItems/putSiteItems'
import type { SiteItems } from '@/helpers/siteItems/SiteItems'
import { siteItemsOf } from '@/helpers/siteItems/siteItemsOf'
import { FacilitiesAnswer, Facility } from '@/modules/Facilities/types/Facility'
import { FacilityMenu, OfferingAnswer } from '@/modules/Shop/types/FacilityMenu'
import { mockResponse } from './mockResponse'

/**
 * One answer, with the facility and day it was asked for; useMenus finds it by both, compared as
 * exact strings.
 */
interface MenusOfFacility {
  facilityId: string
  /** Such as "2023-02-10". */
  date: string
  menus: FacilityMenu[]
}

interface MenusState {
  foodFacilities: SiteItems<Facility>
  /** The last ones that were asked for, the latest answer first. */
  menus: MenusOfFacility[]
}

/**
 * Describes the kept answers field by field. When a field of MenusState changes, its schema here
 * has to change with it.
 */
export const keptFields: KeptFields<MenusState> = {
  answers: {
    foodFacilities: object(siteItemsOf(Facility)),
    menus: listOf(object({ facilityId: string(), date: string(), menus: listOf(FacilityMenu) })),
  },
}

type MenusAction =
  | { type: 'GET_FOOD_FACILITIES_SUCCESS'; siteId: string; foodFacilities: Facility[] }
  | ({ type: 'FETCH_PRODUCTS_SUCCESS' } & MenusOfFacility)

export const getFoodFacilities = createApiAction<{ siteId: string }, FacilitiesAnswer>({
  argConfig: { siteId: { toQueryString: true } },
  preRequest: mainApi('GET', '/v1/menu/facility/list'),
  answer: FacilitiesAnswer,
  then: {
    // The site comes from the request, not from the current state, so an answer that arrives after
    // a change of site is still filed under the right one.
    200: ({ facilities: foodFacilities }, dispatch, { siteId }) =>
      dispatch({ type: 'GET_FOOD_FACILITIES_SUCCESS', siteId, foodFacilities }),
    other: failWith('Error fetching food facilities'),
  },
  mock: mockResponse.getFoodFacilities,
})

export const getMenus = createApiAction<{ facilityId: string; menuDate: string }, OfferingAnswer>({
  argConfig: { facilityId: { toRoute: true }, menuDate: { toQueryString: true } },
  preRequest: mainApi('GET', '/v3/facilities/:facilityId/menu'),
  answer: OfferingAnswer,
  then: {
    // The request calls the day `menuDate`, the state calls it `date`.
    200: ({ menus }, dispatch, { facilityId, menuDate: date }) =>
      dispatch({ type: 'FETCH_PRODUCTS_SUCCESS', facilityId, date, menus }),
    other: failWith('Error fetching products'),
  },
  mock: mockResponse.getMenus,
})

const initialState: MenusState = { foodFacilities: { data: {}, list: {} }, menus: [] }

/** Enough to go back and forth between a few restaurants without a network. */
const maxMenus = 5

/**
 * Gets the state and an action and gives a new state, or the very same object for an action it
 * doesn't know, so that selectors see no change.
 */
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
      // An entry stays if its facility or its day differs. With `&&` instead, the other days of
      // the same facility would be lost as well.
      const others = state.menus.filter(
        known => known.facilityId !== facilityId || known.date !== date,
      )
      // At most maxMenus entries remain: after answers A, B, C, D, E, F the list is F, E, D, C, B.
      // Asking for B again would move it to the front and drop nothing.
      return { ...state, menus: [{ facilityId, date, menus }, ...others].slice(0, maxMenus) }
    }
    default:
      return state
  }
}

/**
 * Merged into the interfaces of the store, which so learn of this module's actions and state.
 */
declare module '@/helpers/store/types' {
  interface Actions {
    Menus: MenusAction
  }

  interface RootState {
    /**
     * Optional, so every selector has to reckon with a store that has no `Menus`.
     */
    Menus?: MenusState
  }
}
