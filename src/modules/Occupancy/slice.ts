/*
 * Holds the request, the action and the state for the addresses of occupancy reports. Both a 200
 * and a 204 end in the same action, which the reducer files by site, so that one site's report
 * can't pass for another's. Other answers go to failWith.
 */
import { string } from 'valibot'
import { recordOf } from '@/helpers/answers/recordOf'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import { mockResponse } from './mockResponse'
import { OccupancyAnswer } from './types/OccupancyAnswer'

interface OccupancyState {
  /** The address of each site's report, by the site's id; empty where it has none. */
  urls: Record<string, string>
}

/**
 * Any string will do as an address here, the empty one included.
 */
export const keptFields: KeptFields<OccupancyState> = { answers: { urls: recordOf(string()) } }

interface OccupancyAction {
  type: 'OCCUPANCY_URL_FETCHED'
  siteId: string
  url: string
}

export const getOccupancyUrl = createApiAction<{ siteId: string }, OccupancyAnswer>({
  argConfig: { siteId: { toQueryString: true } },
  preRequest: foodOrderingApi('GET', '/v1/locations/occupancy'),
  answer: OccupancyAnswer,
  then: {
    200: ({ url }, dispatch, { siteId }) =>
      dispatch({ type: 'OCCUPANCY_URL_FETCHED', siteId, url }),
    // An empty address is stored so that "has no report" differs from "not asked yet", where the
    // site has no entry.
    204: (_, dispatch, { siteId }) => dispatch({ type: 'OCCUPANCY_URL_FETCHED', siteId, url: '' }),
    other: failWith('Error fetching occupancy'),
  },
  mock: mockResponse.getOccupancyUrl,
})

const initialState: OccupancyState = { urls: {} }

export const occupancyReducer = (state = initialState, action: OccupancyAction): OccupancyState => {
  switch (action.type) {
    case 'OCCUPANCY_URL_FETCHED': {
      const { siteId, url } = action
      // Copies both levels, since changing `urls` in place would hide the new address from
      // selectors that compare by reference.
      return { ...state, urls: { ...state.urls, [siteId]: url } }
    }
    default:
      return state
  }
}

declare module '@/helpers/store/types' {
  interface Actions {
    Occupancy: OccupancyAction
  }

  interface RootState {
    /**
     * Optional, so selectors read it with `?.`.
     */
    Occupancy?: OccupancyState
  }
}
