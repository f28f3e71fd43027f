import { store } from '@/helpers/store/store'
import { getAgreedContent } from '../../helpers/cart/getAgreedContent'
import { tellNews } from '../../helpers/tellNews'
import { PaymentModality } from '../../types/PaymentModality'
import type { SentOrder } from '../../types/SentOrder'
import { postOrder } from '../postOrder'
import { checkout } from './checkout'
import { prepareOrder } from './prepareOrder'

const begin = (): SentOrder | undefined => {
  const cart = store.getState().Order?.cart
  return cart && { trackingId: cart.submissionTrackingId, siteId: cart.siteId, date: cart.date }
}

/** Orders the cart for what was shown, and says how that has ended wherever the user is by then. */
export const orderCart = (paymentMethod: PaymentModality, total: number) => {
  const content = getAgreedContent()
  return checkout.order({
    isPaidOnline: paymentMethod === PaymentModality.PayNow,
    begin,
    prepare: async () => {
      const {
        order,
        isFree = false,
        reason,
      } = await store.dispatch(prepareOrder(paymentMethod, { content, total }))
      if (reason) tellNews(reason)
      return order && { order, isFree }
    },
    submit: async ({ orderId = 0, summary }) => {
      const { responseStatus, mayHaveArrived } = await store.dispatch(
        postOrder({
          PaymentOnPickup: paymentMethod === PaymentModality.PayOnPickup,
          OrderId: orderId,
          FacilityId: summary?.facilityId ?? '',
        }),
      )
      // Only this status says that it is accepted.
      if (responseStatus === 200) return true
      return mayHaveArrived ? undefined : false
    },
  })
}
