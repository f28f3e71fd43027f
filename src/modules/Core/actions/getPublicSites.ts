import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import type { CoreAction } from '../types/CoreAction'
import type { Site } from '../types/Site'

/** The sites that somebody without a contract may choose from. */
export const getPublicSites = createApiAction<object, { sites: Site[] }>({
  argConfig: {},
  preRequest: mainApi('GET', '/v3/public/available-sites'),
  lockAction: { type: 'FETCHING_AVAILABLE_SITES_STARTED' },
  releaseAction: { type: 'FETCHING_AVAILABLE_SITES_FAILED' },
  then: {
    200: ({ sites }, dispatch) =>
      dispatch<CoreAction>({ type: 'FETCHING_AVAILABLE_SITES_FINISHED', sites }),
    other: failWith('Error fetching sites'),
  },
  mock: mockResponse.getPublicSites,
  withAccessToken: false,
})
