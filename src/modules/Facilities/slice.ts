/*
 * Fetches facilities and keeps them in the store. `getAll` and `getOne` check an answer against
 * its schema and dispatch it on success, the reducer then files it, and components read it through
 * the selectors of the containers.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import { putSiteItem } from '@/helpers/siteItems/putSiteItem'
import { putSiteItems } from '@/helpers/siteItems/putSiteItems'
import type { SiteItems } from '@/helpers/siteItems/SiteItems'
import { siteItemsOf } from '@/helpers/siteItems/siteItemsOf'
import { mockResponse } from './mockResponse'
import { FacilitiesAnswer, Facility } from './types/Facility'

type FacilitiesState = SiteItems<Facility>

/**
 * Describes the kept `answers` by the same `Facility` schema that is used for fetched ones.
 */
export const keptFields: KeptFields<FacilitiesState> = { answers: siteItemsOf(Facility) }

type FacilitiesAction =
  | { type: 'FACILITIES_SUCCESS_ALL'; siteId: string; facilities: Facility[] }
  | { type: 'FACILITIES_SUCCESS_ONE'; item: Facility }

export const getAll = createApiAction<{ siteId: string }, FacilitiesAnswer>({
  argConfig: { siteId: { toQueryString: true } },
  preRequest: mainApi('GET', '/v2/facility/list'),
  answer: FacilitiesAnswer,
  then: {
    // The answer does not name its site, so `siteId` is taken from the arguments of the request.
    200: ({ facilities }, dispatch, { siteId }) =>
      dispatch({ type: 'FACILITIES_SUCCESS_ALL', siteId, facilities }),
    other: failWith('Error fetching content list'),
  },
  mock: mockResponse.getAll,
})

export const getOne = createApiAction<{ id: string }, Facility>({
  argConfig: { id: { toQueryString: true } },
  preRequest: mainApi('GET', '/v2/facility'),
  answer: Facility,
  then: {
    // An item carries its own id and is stored without a site.
    200: (item, dispatch) => dispatch({ type: 'FACILITIES_SUCCESS_ONE', item }),
    other: failWith('Error fetching content details'),
  },
  mock: mockResponse.getOne,
})

const initialState: FacilitiesState = { data: {}, list: {} }

export const facilitiesReducer = (
  state = initialState,
  action: FacilitiesAction,
): FacilitiesState => {
  // Unknown actions return the same `state` object, so selectors see no change.
  switch (action.type) {
    case 'FACILITIES_SUCCESS_ALL':
      return putSiteItems(state, action.siteId, action.facilities)
    case 'FACILITIES_SUCCESS_ONE':
      return { ...state, ...putSiteItem(state, action.item) }
    default:
      return state
  }
}

/**
 * Makes the action and the state known to the types of the store.
 */
declare module '@/helpers/store/types' {
  interface Actions {
    Facilities: FacilitiesAction
  }

  interface RootState {
    /**
     * Optional, so readers have to cope with a store that has no facilities slice yet.
     */
    Facilities?: FacilitiesState
  }
}
