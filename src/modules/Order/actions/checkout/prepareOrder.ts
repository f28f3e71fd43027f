/*
 * Takes a cart through the last steps before it is ordered, and answers with either an order to
 * send or a reason why there is none. The checks that need no network come first, then the check
 * by `checkCart`, the legal document, the time slot and at last the price. These steps share the
 * `Order` state: the dispatched actions change it, and the result is put together from what it
 * holds at the end. The order of calls matters, because pricing has to see the cart as the slot
 * step left it.
 */
import { isRefusal } from '@/helpers/fetch/isRefusal'
import type { ApiResult } from '@/helpers/fetch/types'
import { legalDocTypeNamesToCodeMap } from '@/helpers/legal/legalDocType'
import { CheckoutNotice } from '@/helpers/orders/CheckoutNotice'
import type { AsyncAction } from '@/helpers/store/types'
import { acknowledgeLegalDoc } from '@/modules/Core/api/acknowledgeLegalDoc'
import { getAgreedContent } from '../../helpers/cart/getAgreedContent'
import { getOrderOfCart } from '../../helpers/cart/getOrderOfCart'
import { isCartCurrent } from '../../helpers/cart/isCartCurrent'
import { buildLastOrder } from '../../reducers/buildLastOrder'
import { CartNotice } from '../../types/CartNotice'
import { DeliveryOptionType } from '../../types/DeliveryOptionType'
import { OrderType } from '../../types/OrderType'
import { PaymentModality } from '../../types/PaymentModality'
import type { SentOrder } from '../../types/SentOrder'
import { getFirstAvailableTimeSlot } from '../getFirstAvailableTimeSlot'
import { checkCart } from './checkCart'
import { draftAnew } from './draftAnew'
import { priceCart } from './priceCart'

/** What somebody has agreed to. */
interface ShownCart {
  /** As `getAgreedContent` writes it. */
  content?: string
  total: number
}

/**
 * Either `reason` is set, or `order` and `isFree` are: no return fills both sides.
 */
interface Preparation {
  order?: SentOrder
  isFree?: boolean
  /** Why there is no order. */
  reason?: CartNotice | typeof CheckoutNotice.FAILED
}

/** Whoever has no network needs no help of the restaurant. */
const explain = ({ responseStatus }: ApiResult<unknown>): Preparation => ({
  reason: responseStatus === undefined ? CartNotice.CUT_OFF : CheckoutNotice.FAILED,
})

/** Checks a last time that the cart can be had for what was shown, and has the back end take it. */
export const prepareOrder =
  (paymentMethod: PaymentModality, shown: ShownCart): AsyncAction<Preparation> =>
  async (dispatch, getState) => {
    // Reads the state anew at each call. The `cart` taken below stays as it was at the start,
    // while the dispatched actions may put another one into the state.
    const getCart = () => getState().Order?.cart
    const { access, context } = getState().Core
    const cart = getCart()
    // The page may have been open since yesterday.
    if (!cart || !isCartCurrent(cart, context.site?.id)) return { reason: CartNotice.CLOSED }
    // What was agreed to must still be the same content before anything is sent; the total is
    // compared only after pricing.
    if (getAgreedContent() !== shown.content) return { reason: CartNotice.CHANGED }
    const check = await dispatch(checkCart())
    if (check.notice) return { reason: check.notice }
    if (!check.ok) return explain(check)

    const documentId = access.termsOfSaleToAcknowledge
    const documentTypeCode = legalDocTypeNamesToCodeMap.terms_of_sales
    if (documentId) await dispatch(acknowledgeLegalDoc({ documentId, documentTypeCode }))

    const { siteId, menuId, submissionTrackingId: trackingId, selectedFulfillmentType } = cart
    // This kind of delivery gets its slot here. It has to happen before `priceCart`, which takes
    // the cart from the state when it is called.
    if (selectedFulfillmentType?.type === DeliveryOptionType.ScanAndGo) {
      const deliveryOptionId = selectedFulfillmentType.id
      await dispatch(getFirstAvailableTimeSlot({ menuId, siteId, deliveryOptionId, trackingId }))
      // The action leaves its finding in the state, so the cart is read again. A flag that is not
      // set lets the order go on; only an explicit false stops it.
      if (getCart()?.orderingEnabled === false) return { reason: CartNotice.CLOSED }
    }

    const isCatering = paymentMethod === PaymentModality.ChargeToMyDepartment
    const type = isCatering ? OrderType.ConferenceCatering : OrderType.Normal
    let result = await dispatch(priceCart(type))
    // A refusal gets one more try through `draftAnew`, whose result replaces the first one. Other
    // failures go straight to the check below.
    if (isRefusal(result)) {
      result = await dispatch(draftAnew(type, paymentMethod === PaymentModality.PayNow))
    }
    const { cart: taken, draft } = getState().Order ?? {}
    if (!result.ok || !taken || !draft) return explain(result)
    // A lower price is accepted without asking: with 12 shown, a draft of 11 goes on and one of 13
    // is turned down.
    if (draft.total > shown.total) return { reason: CartNotice.DEARER }
    return {
      isFree: draft.total === 0,
      order: {
        ...getOrderOfCart(getState().Order),
        trackingId: taken.submissionTrackingId,
        orderId: draft.orderId,
        siteId,
        date: taken.date,
        pricedContent: draft.pricedContent,
        summary: buildLastOrder(draft, taken),
      },
    }
  }
