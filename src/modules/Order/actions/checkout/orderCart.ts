import { store } from '@/helpers/store/store'
import { getAgreedContent } from '../../helpers/cart/getAgreedContent'
import { buildLastOrder } from '../../reducers/buildLastOrder'
import { OrderType } from '../../types/OrderType'
import { PaymentModality } from '../../types/PaymentModality'
import { postOrder } from '../postOrder'
import { checkOrder } from './checkOrder'
import { checkout } from './checkout'
import { draftAnew } from './draftAnew'
import { priceCart } from './priceCart'

export interface ShownCart {
  payment: PaymentModality
  total: number
}

const createOrder = () => {
  const { cart, draft } = store.getState().Order ?? {}
  if (!cart || !draft) throw new Error('What was taken is gone')
  const { submissionTrackingId: trackingId, siteId, date } = cart
  const { orderId } = draft
  return { trackingId, orderId, siteId, date, summary: buildLastOrder(draft, cart) }
}

/** Orders the cart for what was shown, and says how that has ended wherever the user is by then. */
export const orderCart = ({ payment, total }: ShownCart, isSure: boolean) => {
  const content = getAgreedContent()
  const isCatering = payment === PaymentModality.ChargeToMyDepartment
  const type = isCatering ? OrderType.ConferenceCatering : OrderType.Normal
  const isPaidOnline = payment === PaymentModality.PayNow
  return checkout.order({
    trackingId: store.getState().Order?.cart?.submissionTrackingId,
    total,
    isPaidOnline,
    isSure,
    isUnchanged: () => getAgreedContent() === content,
    check: () => store.dispatch(checkOrder()),
    draft: () => store.dispatch(priceCart(type)),
    draftAnew: () => store.dispatch(draftAnew(type, isPaidOnline)),
    createOrder,
    submit: async ({ orderId = 0, summary }) => {
      const { responseStatus, mayHaveArrived } = await store.dispatch(
        postOrder({
          PaymentOnPickup: payment === PaymentModality.PayOnPickup,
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
