import type { ApiResult } from '@/helpers/fetch/types'
import type { AsyncAction } from '@/helpers/store/types'
import { defaultThemeSettings } from '@/modules/Core/config/defaultThemeSettings'
import { checkAndShowPromotionNotification } from '../../helpers/checkAndShowPromotionNotification'
import { getTableNumber } from '../../helpers/getTableNumber'
import { mapCartToPostDraftOrderRequest } from '../../helpers/mapCartToPostDraftOrderRequest'
import type { OrderDraft } from '../../types/OrderDraft'
import type { OrderType } from '../../types/OrderType'
import { kept } from '../kept'
import { upsertOrderDraft } from '../upsertOrderDraft'

/** Has the back end price the cart as it is now. To be called in turn. */
export const priceCart =
  (orderType?: OrderType): AsyncAction<ApiResult<OrderDraft>> =>
  async (dispatch, getState) => {
    const { Core, Order } = getState()
    if (!Order?.cart) return {}
    const request = mapCartToPostDraftOrderRequest(Order.cart, {
      theme: Core.context.theme?.settings ?? defaultThemeSettings,
      orderId: Order.draft?.orderId,
      table: getTableNumber(Order, Order.cart.facilityId),
      orderType,
    })
    const result = await dispatch(upsertOrderDraft(request))
    if (result.ok) {
      checkAndShowPromotionNotification(
        Order.draft?.promotionDiscount,
        result.responseData?.promotionDiscount,
      )
    }
    if (result.mayHaveArrived && Order.draft) {
      // It may be priced as it was sent, and not as the draft says any more.
      const orderDraft = { ...Order.draft, pricedContent: '' }
      const { submissionTrackingId: trackingId } = Order.cart
      dispatch(kept({ type: 'ORDER_DRAFT_PERSISTED', orderDraft, trackingId }))
    }
    return result
  }
