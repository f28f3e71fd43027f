/*
 * Fetches the geographies together with a default code. It goes without an access token, so it can
 * run before anybody has signed in.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { mainApi } from '@/helpers/fetch/mainApi'
import { storeRegionCode } from '@/helpers/store/storeRegionCode'
import { mockResponse } from '../mockResponse'
import { GeographiesResponse } from '../types/GeographiesResponse'

export const getGeographies = createApiAction<object, GeographiesResponse>({
  argConfig: {},
  preRequest: mainApi('GET', '/v2/geolocations'),
  answer: GeographiesResponse,
  then: {
    200: ({ geolocationCode, geolocations }, dispatch) => {
      // Stored ahead of the dispatch, so that the region code is in place for whatever reacts to
      // the new state.
      storeRegionCode(geolocations, geolocationCode)
      dispatch({
        type: 'GEOGRAPHIES_RETURNED',
        defaultGeoCode: geolocationCode,
        geographiesList: geolocations,
      })
    },
  },
  mock: mockResponse.getGeographies,
  withAccessToken: false,
  isPersonal: false,
})
