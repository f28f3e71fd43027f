/*
 * Sends the cart as a draft and stores the priced answer with a note of what it was priced for.
 * `priceCart` calls it with the mapped request plus `cart` and `toldContent`, which have no place
 * in the query or body and are there for the handler of the answer.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import { getPricedContent } from '../helpers/cart/getPricedContent'
import { mockResponse } from '../mockResponse'
import type { DraftOrderRequest } from '../types/DraftOrderRequest'
import type { OrderCart } from '../types/OrderCart'
import { OrderDraft } from '../types/OrderDraft'

/** Has the back end price an order. Without an `orderId` it begins a new one. */
export const upsertOrderDraft = createApiAction<
  DraftOrderRequest & { cart: OrderCart; toldContent: string },
  OrderDraft
>({
  argConfig: {
    siteId: { toQueryString: true },
    orderId: { toBody: true },
    facilityId: { toBody: true },
    menuId: { toBody: true },
    pickupDate: { toBody: true },
    pickupSpotId: { toBody: true },
    pickupSpotName: { toBody: true },
    timeSlotId: { toBody: true },
    menuPortionItems: { toBody: true },
    instructions: { toBody: true, defaultValue: () => '' },
    phoneNumber: { toBody: true, defaultValue: () => '' },
    trackingId: { toBody: true },
    theme: { toBody: true },
    deliveryOptionId: { toBody: true },
    deliveryOptionType: { toBody: true },
    table: { toBody: true },
    orderType: { toBody: true },
    cart: {},
    toldContent: {},
  },
  preRequest: foodOrderingApi('POST', '/v1/order/draft'),
  answer: OrderDraft,
  then: {
    // The contents are taken from the request and not from the present state: the cart may have
    // changed while the answer was on its way, and the price holds for what was sent. The tracking
    // id and the cart go along so that the reducer can tell what the draft belongs to.
    200: (draft, dispatch, request) =>
      dispatch({
        type: 'ORDER_DRAFT_PERSISTED',
        orderDraft: {
          ...draft,
          pricedContent: getPricedContent(request),
          toldContent: request.toldContent,
        },
        trackingId: request.trackingId,
        cart: request.cart,
      }),
    other: failWith('Error posting order draft'),
  },
  mock: mockResponse.submitDraftOrder,
})
