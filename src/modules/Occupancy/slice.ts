import { string } from 'valibot'
import { recordOf } from '@/helpers/answers/recordOf'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import type { AppAction } from '@/helpers/store/types'
import { mockResponse } from './mockResponse'
import { OccupancyAnswer } from './types/OccupancyAnswer'

interface OccupancyAction {
  type: 'OCCUPANCY_URL_FETCHED'
  siteId: string
  url: string
}

interface OccupancyState {
  /** The address of each site's report, by the site's id; empty where it has none. */
  urls: Record<string, string>
}

export const keptFields: KeptFields<OccupancyState> = { answers: { urls: recordOf(string()) } }

const fetched = (siteId: string, url: string): AppAction => ({
  type: 'OCCUPANCY_URL_FETCHED',
  siteId,
  url,
})

export const getOccupancyUrl = createApiAction<{ siteId: string }, OccupancyAnswer>({
  argConfig: { siteId: { toQueryString: true } },
  preRequest: foodOrderingApi('GET', '/v1/locations/occupancy'),
  answer: OccupancyAnswer,
  then: {
    200: ({ url }, dispatch, { siteId }) => dispatch(fetched(siteId, url)),
    204: (_, dispatch, { siteId }) => dispatch(fetched(siteId, '')),
    other: failWith('Error fetching occupancy'),
  },
  mock: mockResponse.getOccupancyUrl,
})

const initialState: OccupancyState = { urls: {} }

export const occupancyReducer = (state = initialState, action: OccupancyAction): OccupancyState =>
  action.type === 'OCCUPANCY_URL_FETCHED'
    ? { urls: { ...state.urls, [action.siteId]: action.url } }
    : state

declare module '@/helpers/store/types' {
  interface Actions {
    Occupancy: OccupancyAction
  }

  interface RootState {
    Occupancy?: OccupancyState
  }
}
