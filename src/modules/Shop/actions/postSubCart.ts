import type { ApiResult } from '@/helpers/fetch/types'
import { untilStateIsKept } from '@/helpers/persistence/untilStateIsKept'
import { store } from '@/helpers/store/store'
import { createDraftRequest } from '../helpers/createDraftRequest'
import { createTrackingId } from '../helpers/createTrackingId'
import { getContent, isSameOrder } from '../helpers/getSubCarts'
import type { SubCart } from '../types/ShopCart'
import type { DraftAnswer } from '../types/ShopDraftOrder'
import { checkTime } from './checkTime'
import { postOrderDraft } from './postOrderDraft'

interface PostOptions {
  isCheckoutCall: boolean
  paymentOnPickup: boolean
}

type PostResult = ApiResult<DraftAnswer> & {
  /** Then nothing was sent. */
  isTimeTaken?: boolean
}

/** Sends an order to the back end, always as the same one. */
export const postSubCart = async (subCart: SubCart, options: PostOptions): Promise<PostResult> => {
  const { Core, Shop } = store.getState()
  const { menuId, strDate, items } = subCart
  const draft = Shop?.draftOrders.find(other => isSameOrder(other, subCart))
  const submissionTrackingId =
    draft?.submissionTrackingId ?? createTrackingId(items[0].menuItem.facilityId)
  store.dispatch({
    type: 'ORDER_DRAFT_POSTING',
    menuId,
    strDate,
    submissionTrackingId,
    submitted: options.isCheckoutCall ? getContent(subCart) : undefined,
  })
  // The answer may get lost, and the page with it: the next post must not begin a second order.
  await untilStateIsKept()
  // The cart may have been open for so long that its time has passed.
  if (options.isCheckoutCall && !(await checkTime(subCart))) {
    return { ok: false, isTimeTaken: true }
  }
  return store.dispatch(
    postOrderDraft(
      createDraftRequest(subCart, {
        ...options,
        user: Core.user,
        submissionTrackingId,
        orderId: draft?.answer?.orderId,
      }),
    ),
  )
}
