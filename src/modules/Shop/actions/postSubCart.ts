import type { ApiResult } from '@/helpers/fetch/types'
import { untilStateIsKept } from '@/helpers/persistence/untilStateIsKept'
import { store } from '@/helpers/store/store'
import { createDraftRequest } from '../helpers/createDraftRequest'
import { findDraft } from '../helpers/findDraft'
import type { SubCart } from '../types/ShopCart'
import type { DraftAnswer } from '../types/ShopDraftOrder'
import { postOrderDraft } from './postOrderDraft'

export interface PostOptions {
  isCheckoutCall: boolean
  paymentOnPickup: boolean
}

const maxRandom = 10_000_000

/** By it the back end knows all posts of one order, also where it has lost the answer to the first. */
const createTrackingId = (facilityId: string) =>
  facilityId + Date.now().toString(36) + Math.floor(Math.random() * maxRandom).toString(36)

/** Sends an order to the back end, always as the same one. To be called in turn. */
export const postSubCart = async (
  subCart: SubCart,
  options: PostOptions,
): Promise<ApiResult<DraftAnswer>> => {
  const { menuId, strDate, items } = subCart
  const draft = findDraft(subCart)
  const submissionTrackingId =
    draft?.submissionTrackingId ?? createTrackingId(items[0].menuItem.facilityId)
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
