/*
 * Posts an order and files the answer. Every argument but the sub cart goes into the request body;
 * the sub cart stays behind for the handler of a 201, which stores the answer together with it.
 * Any other status ends in the failure handler and stores no draft.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import type { OrderDraftRequest } from '../types/OrderDraftRequest'
import { DraftAnswer } from '../types/ShopDraftOrder'

/** Has the back end price an order, or place it. Only a 201 says that it has done so. */
export const postOrderDraft = createApiAction<OrderDraftRequest, DraftAnswer>({
  argConfig: {
    contact: { toBody: true },
    menuId: { toBody: true },
    facilityId: { toBody: true },
    isCheckoutCall: { toBody: true },
    pickupSpot: { toBody: true },
    timeslotId: { toBody: true },
    pickupDateTime: { toBody: true },
    paymentOnPickup: { toBody: true },
    submissionTrackingId: { toBody: true },
    orderList: { toBody: true },
    orderId: { toBody: true },
    subCart: {},
  },
  preRequest: mainApi('POST', '/v3/orders/drafts'),
  answer: DraftAnswer,
  then: {
    // The sub cart comes from the arguments of the call, so the answer is stored with the content
    // that was posted, even if the cart has changed meanwhile.
    201: (answer, dispatch, { subCart }) =>
      dispatch({ type: 'ORDER_DRAFT_PERSISTED', answer, subCart }),
    other: failWith('Error posting order draft.'),
  },
  mock: mockResponse.postOrderDraft,
})
