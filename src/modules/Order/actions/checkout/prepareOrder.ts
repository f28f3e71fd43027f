import { legalDocTypeNamesToCodeMap } from '@/helpers/legal/legalDocType'
import type { AsyncAction } from '@/helpers/store/types'
import { acknowledgeLegalDoc } from '@/modules/Core/api/acknowledgeLegalDoc'
import { isCartCurrent } from '../../helpers/cart/isCartCurrent'
import { CartNotice } from '../../types/CartNotice'
import { DeliveryOptionType } from '../../types/DeliveryOptionType'
import { OrderType } from '../../types/OrderType'
import { PaymentModality } from '../../types/PaymentModality'
import { getFirstAvailableTimeSlot } from '../getFirstAvailableTimeSlot'
import { checkMenu } from './checkMenu'
import { priceCart } from './priceCart'

interface Preparation {
  isReady: boolean
  /** Without one, something has failed. */
  notice?: CartNotice
  /** Nobody has answered: whoever has no network needs no help of the restaurant. */
  isUnheard?: boolean
}

const stop = (notice?: CartNotice): Preparation => ({ isReady: false, notice })
const fail = ({ responseStatus }: { responseStatus?: number }): Preparation => ({
  isReady: false,
  isUnheard: responseStatus === undefined,
})

/** Checks a last time that the cart can be ordered for what was shown, and drafts the final order. */
export const prepareOrder =
  (paymentMethod: PaymentModality, shownTotal: number): AsyncAction<Preparation> =>
  async (dispatch, getState) => {
    const { Core, Order } = getState()
    const cart = Order?.cart
    if (!cart) return stop()
    // The page may have been open since yesterday.
    if (!isCartCurrent(cart, Core.context.site?.id)) return stop(CartNotice.CLOSED)
    const { siteId, menuId, submissionTrackingId: trackingId } = cart
    const delivery = cart.selectedFulfillmentType
    const menu = await dispatch(checkMenu())
    if (!menu.ok) return fail(menu)
    if (menu.notice) return stop(menu.notice)

    const documentId = Core.access.termsOfSaleToAcknowledge
    const documentTypeCode = legalDocTypeNamesToCodeMap.terms_of_sales
    if (documentId) await dispatch(acknowledgeLegalDoc({ documentId, documentTypeCode }))

    if (delivery?.type === DeliveryOptionType.ScanAndGo) {
      const deliveryOptionId = delivery.id
      await dispatch(getFirstAvailableTimeSlot({ menuId, siteId, deliveryOptionId, trackingId }))
      if (getState().Order?.cart?.orderingEnabled === false) return stop(CartNotice.CLOSED)
    }

    const isCatering = paymentMethod === PaymentModality.ChargeToMyDepartment
    const draft = await dispatch(
      priceCart(isCatering ? OrderType.ConferenceCatering : OrderType.Normal),
    )
    if (!draft.ok || !draft.responseData) return fail(draft)
    return draft.responseData.total > shownTotal ? stop(CartNotice.DEARER) : { isReady: true }
  }
