import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import type { Site } from '@/modules/Core/types/Site'
import { cacheVersion, moduleId } from '../config'
import { mockResponse } from '../mockResponse'
import type { SitesAction } from '../types/SitesAction'

const persistLocally = { moduleId, cacheVersion }

export const getSites = createApiAction<object, { sites: Site[] }>({
  argConfig: {},
  preRequest: mainApi('GET', '/v4/sites/available-sites'),
  lockAction: { type: 'SITES_FETCHING' },
  releaseAction: { type: 'SITES_FETCHED', persistLocally },
  then: {
    200: ({ sites }, dispatch) =>
      dispatch<SitesAction>({ type: 'SITE_FETCHING_SUCCESS', sites, persistLocally }),
    other: failWith('Error fetching sites'),
  },
  mock: mockResponse.getSites,
})
