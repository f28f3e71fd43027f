import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import { cacheVersion, moduleId } from '../config'
import { mockResponse } from '../mockResponse'
import type { FaqAction } from '../types/FaqAction'
import type { FaqCategoryItem } from '../types/FaqCategoryItem'

export const getFaq = createApiAction<{ siteId: string }, { categories?: FaqCategoryItem[] }>({
  argConfig: { siteId: { toQueryString: true, toLockAction: true, toThen: true } },
  preRequest: foodOrderingApi('GET', '/v1/content/faq'),
  lockAction: { type: 'FETCHING_FAQ_STARTED' },
  releaseAction: { type: 'FETCHING_FAQ_ERROR' },
  then: {
    200: ({ categories = [] }, dispatch, { siteId }) =>
      dispatch<FaqAction>({
        type: 'FETCHING_FAQ_SUCCESS',
        siteId,
        categories,
        persistLocally: { moduleId, cacheVersion },
      }),
    other: failWith('Error fetching faq'),
  },
  mock: mockResponse.getFaq,
})
