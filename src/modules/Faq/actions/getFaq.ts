/*
 * Fetches the questions of one site: `siteId` travels in the query string, and a 200 answer
 * becomes one `FETCHING_FAQ_SUCCESS`.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import { mockResponse } from '../mockResponse'
import { FaqAnswer } from '../types/FaqCategoryItem'

export const getFaq = createApiAction<{ siteId: string }, FaqAnswer>({
  argConfig: { siteId: { toQueryString: true } },
  preRequest: foodOrderingApi('GET', '/v1/content/faq'),
  answer: FaqAnswer,
  then: {
    // The answer does not name its site, so the id is taken from the arguments of the call.
    200: ({ categories }, dispatch, { siteId }) =>
      dispatch({ type: 'FETCHING_FAQ_SUCCESS', siteId, categories }),
    other: failWith('Error fetching faq'),
  },
  mock: mockResponse.getFaq,
})
