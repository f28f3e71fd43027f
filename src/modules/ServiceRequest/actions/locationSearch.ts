import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'

export interface LocationSearch {
  siteId: string
  /** Three blanks find all places. */
  locationtext?: string
  top?: number
}

/** What the calls for places have in common. */
export const locationSearch = {
  argConfig: {
    siteId: { toQueryString: true },
    locationtext: { toQueryString: true, defaultValue: () => '   ' },
    top: { toQueryString: true, defaultValue: () => 100_000 },
  },
  preRequest: mainApi('GET', '/v3/servicerequest/locationsearch'),
  lockAction: ({ siteId }: LocationSearch) => ({ type: 'LOCATIONS_SEARCHING', siteId }) as const,
  mock: mockResponse.searchLocations,
}
