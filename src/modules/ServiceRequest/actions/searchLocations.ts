import type { InferOutput } from 'valibot'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import { LocationsAnswer } from '../types/RequestLocation'

interface Search {
  siteId: string
  /** Three blanks find all places. */
  locationtext?: string
  /** False puts the answer in the place of what is there; otherwise it is added. */
  isUserSearch?: boolean
  top?: number
}

export const searchLocations = createApiAction<Search, InferOutput<typeof LocationsAnswer>>({
  argConfig: {
    siteId: { toQueryString: true },
    locationtext: { toQueryString: true },
    top: {
      toQueryString: true,
      defaultValue: ({ isUserSearch }) => (isUserSearch ? 25 : 100_000),
    },
    isUserSearch: {},
  },
  preRequest: mainApi('GET', '/v3/servicerequest/locationsearch'),
  lockAction: ({ siteId }) => ({ type: 'LOCATIONS_SEARCHING', siteId }),
  answer: LocationsAnswer,
  then: {
    200: (locations, dispatch, { siteId, locationtext, isUserSearch = true }) =>
      dispatch({ type: 'LOCATIONS_RETRIEVED', siteId, locations, locationtext, isUserSearch }),
    other: failWith('Error searching locations'),
  },
  mock: mockResponse.searchLocations,
})
