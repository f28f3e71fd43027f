import type { ApiResult } from '@/helpers/fetch/types'
import type { AsyncAction } from '@/helpers/store/types'
import { defaultThemeSettings } from '@/modules/Core/config/defaultThemeSettings'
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
    if (!Order?.cart) return {}
    const request = mapCartToPostDraftOrderRequest(Order.cart, {
      theme: Core.context.theme?.settings ?? defaultThemeSettings,
      orderId: Order.draft?.orderId,
      table: getTableNumber(Order, Order.cart.facilityId),
      orderType,
    })
    if (Order.draft) {
      // Whatever becomes of the answer, what was priced before is no longer what the back end has.
      const orderDraft = { ...Order.draft, pricedContent: '' }
      const { trackingId } = request
      dispatch({ type: 'ORDER_DRAFT_PERSISTED', orderDraft, trackingId })
    }
    const result = await dispatch(upsertOrderDraft(request))
    if (result.ok) {
      checkAndShowPromotionNotification(
        Order.draft?.promotionDiscount,
        result.responseData?.promotionDiscount,
      )
    }
    return result
  }
