import { boolean, fallback, object } from 'valibot'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import { mockResponse } from '../mockResponse'

/** Whether the user still has to say which job they have: prices depend on it. */
export const checkDiscountTiersStatus = createApiAction<
  { siteId: string },
  { mustSetPricingTier: boolean }
>({
  argConfig: { siteId: { toQueryString: true } },
  preRequest: foodOrderingApi('GET', '/v1/user/discountTier/status'),
  answer: object({ mustSetPricingTier: fallback(boolean(), false) }),
  then: { 200: () => {}, other: failWith('Error fetching the status of discount tiers') },
  mock: mockResponse.getDiscountTiersStatus,
})
