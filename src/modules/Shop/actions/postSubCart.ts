import type { ApiResult } from '@/helpers/fetch/types'
import { untilStateIsKept } from '@/helpers/persistence/untilStateIsKept'
import { store } from '@/helpers/store/store'
import { createDraftRequest } from '../helpers/createDraftRequest'
import { createTrackingId } from '../helpers/createTrackingId'
import { findDraft } from '../helpers/findDraft'
import type { SubCart } from '../types/ShopCart'
import type { DraftAnswer } from '../types/ShopDraftOrder'
import { postOrderDraft } from './postOrderDraft'

export interface PostOptions {
  isCheckoutCall: boolean
  paymentOnPickup: boolean
}

/** The same for all tries to order what the cart has of a menu. */
const getTrackingId = (subCart: SubCart) => {
  const known = findDraft(subCart)?.submissionTrackingId
  if (known) return known
  const { menuId, strDate, items } = subCart
  const submissionTrackingId = createTrackingId(items[0].menuItem.facilityId)
  store.dispatch({ type: 'ORDER_DRAFT_POSTING', menuId, strDate, submissionTrackingId })
  return submissionTrackingId
}

/** Sends an order to the back end, always as the same one. To be called in turn. */
export const postSubCart = async (
  subCart: SubCart,
  options: PostOptions,
): Promise<ApiResult<DraftAnswer>> => {
  const { menuId, strDate } = subCart
  const draft = findDraft(subCart)
  const submissionTrackingId = getTrackingId(subCart)
  store.dispatch({ type: 'ORDER_DRAFT_POSTING', menuId, strDate, submissionTrackingId })
  // The answer may get lost, and the page with it: the next post must not begin a second order.
  if (!draft) await untilStateIsKept()
  const { user } = store.getState().Core
  const orderId = draft?.answer?.orderId
  const result = await store.dispatch(
    postOrderDraft(
      createDraftRequest(subCart, { ...options, user, submissionTrackingId, orderId }),
    ),
  )
  // Only this status says that the back end has taken an order.
  return result.responseStatus === 201 ? result : { ...result, ok: false }
}
