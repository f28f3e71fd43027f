/*
 * Asks for the discount tiers of a site and checks the shape of the answer.
 */
import { object } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import { mockResponse } from '../mockResponse'
import { DiscountTier } from '../types/DiscountTier'

/**
 * Nothing is dispatched on success, so the tiers are not in the store: a caller has to take them
 * from the result, inside `pricingTiers` rather than as a bare list.
 */
export const getDiscountTiers = createApiAction<
  { siteId: string },
  { pricingTiers: DiscountTier[] }
>({
  argConfig: { siteId: { toQueryString: true } },
  preRequest: foodOrderingApi('GET', '/v1/user/discountTiers'),
  answer: object({ pricingTiers: listOf(DiscountTier) }),
  then: { 200: () => {}, other: failWith('Error fetching discount tiers') },
  mock: mockResponse.getDiscountTiers,
})
