/*
 * Sends the cart to the back end for a price and keeps the stored draft honest meanwhile. An
 * existing draft loses its priced content before the request; a success stores a new draft through
 * `upsertOrderDraft`, and a refusal puts the former one back.
 */
import { isRefusal } from '@/helpers/fetch/isRefusal'
import type { ApiResult } from '@/helpers/fetch/types'
import type { AsyncAction } from '@/helpers/store/types'
import { defaultThemeSettings } from '@/modules/Core/config/defaultThemeSettings'
import { getToldContent } from '../../helpers/cart/getToldContent'
import { checkAndShowPromotionNotification } from '../../helpers/checkAndShowPromotionNotification'
import { getTableNumber } from '../../helpers/getTableNumber'
import { mapCartToPostDraftOrderRequest } from '../../helpers/mapCartToPostDraftOrderRequest'
import type { OrderDraft } from '../../types/OrderDraft'
import type { OrderType } from '../../types/OrderType'
import { upsertOrderDraft } from '../upsertOrderDraft'

/** Has the back end price the cart as it is now. To be called in turn. */
export const priceCart =
  (orderType?: OrderType): AsyncAction<ApiResult<OrderDraft>> =>
  async (dispatch, getState) => {
    const { Core, Order } = getState()
    // Without a cart nothing is sent, and the empty result has no `ok`, so callers treat it as not
    // priced.
    if (!Order?.cart) return {}
    const { cart, draft } = Order
    const request = mapCartToPostDraftOrderRequest(cart, {
      theme: Core.context.theme?.settings ?? defaultThemeSettings,
      orderId: draft?.orderId,
      table: getTableNumber(Order, cart.facilityId),
      orderType,
    })
    // Goes along with each change of the draft, to say which cart it is meant for.
    const { trackingId } = request
    if (draft) {
      // Without an answer, nobody knows what the back end has.
      const orderDraft = { ...draft, pricedContent: '' }
      dispatch({ type: 'ORDER_DRAFT_PERSISTED', orderDraft, trackingId })
    }
    // Worked out from the state as read at the start, before the request, so that it belongs to
    // the same cart that is sent.
    const toldContent = getToldContent(Order, orderType)
    const result = await dispatch(upsertOrderDraft({ ...request, cart, toldContent }))
    if (result.ok) {
      checkAndShowPromotionNotification(
        draft?.promotionDiscount,
        result.responseData?.promotionDiscount,
      )
    } else if (draft && isRefusal(result)) {
      // A refusal is an answer: the back end did not take the change. So `draft`, read before the
      // request and still with its priced content, holds again. After any other failure the marked
      // draft stays.
      dispatch({ type: 'ORDER_DRAFT_PERSISTED', orderDraft: draft, trackingId })
    }
    return result
  }
