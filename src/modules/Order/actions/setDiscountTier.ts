/*
 * Sets the user's discount tier at a site.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import { mockResponse } from '../mockResponse'

/**
 * Although it is a POST, both ids travel in the query string. Success changes nothing in the
 * store.
 */
export const setDiscountTier = createApiAction<{ siteId: string; discountTierId: number }>({
  argConfig: { siteId: { toQueryString: true }, discountTierId: { toQueryString: true } },
  preRequest: foodOrderingApi('POST', '/v1/user/discountTier'),
  then: { 200: () => {}, other: failWith('Error in setting discount tier') },
  mock: mockResponse.setDiscountTier,
})
