import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { SitesAnswer } from '@/modules/Core/types/Site'
import { cacheVersion, moduleId } from '../config'
import { mockResponse } from '../mockResponse'

const persistLocally = { moduleId, cacheVersion }

export const getSites = createApiAction<object, SitesAnswer>({
  argConfig: {},
  preRequest: mainApi('GET', '/v4/sites/available-sites'),
  lockAction: { type: 'SITES_FETCHING' },
  releaseAction: { type: 'SITES_FETCHED', persistLocally },
  answer: SitesAnswer,
  then: {
    200: ({ sites }, dispatch) =>
      dispatch({ type: 'SITE_FETCHING_SUCCESS', sites, persistLocally }),
    other: failWith('Error fetching sites'),
  },
  mock: mockResponse.getSites,
})
