import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import { cacheVersion, moduleId } from '../config'
import { mockResponse } from '../mockResponse'
import { StampCollection } from '../types/StampCollection'

export const getStamps = createApiAction<{ siteId: string }, StampCollection>({
  argConfig: { siteId: { toQueryString: true } },
  preRequest: foodOrderingApi('GET', '/v1/user/stamps'),
  lockAction: { type: 'FETCHING_STAMPS_STARTED' },
  releaseAction: { type: 'FETCHING_STAMPS_ERROR' },
  answer: StampCollection,
  then: {
    200: (collection, dispatch, { siteId }) =>
      dispatch({
        type: 'FETCHING_STAMPS_FINISHED',
        siteId,
        collection,
        persistLocally: { moduleId, cacheVersion },
      }),
    other: failWith('Error fetching stamps'),
  },
  mock: mockResponse.getStamps,
})
