import { store } from '@/helpers/store/store'
import { getCartContent } from '../../helpers/cart/getCartContent'
import { getToldContent } from '../../helpers/cart/getToldContent'
import { DeliveryOptionType } from '../../types/DeliveryOptionType'
import { OrderType } from '../../types/OrderType'
import { PaymentModality } from '../../types/PaymentModality'
import { postOrder } from '../postOrder'
import { checkOrder } from './checkOrder'
import { checkout } from './checkout'
import { getBasket } from './getBasket'

export interface ShownCart {
  payment: PaymentModality
  total: number
}

/** What somebody orders who sees the cart as it is now. The time for things on a shelf comes by itself. */
const getAgreedContent = () => {
  const { Order } = store.getState()
  if (!Order?.cart) return
  const { cart } = Order
  const isOnShelf = cart.selectedFulfillmentType?.type === DeliveryOptionType.ScanAndGo
  const priced = isOnShelf ? { ...cart, pickupInformation: undefined } : cart
  return getCartContent(priced) + getToldContent(Order)
}

/** Orders the cart for what was shown, and says how that has ended wherever the user is by then. */
export const orderCart = ({ payment, total }: ShownCart, isSure: boolean) => {
  const content = getAgreedContent()
  const isCatering = payment === PaymentModality.ChargeToMyDepartment
  return checkout.order({
    ...getBasket(isCatering ? OrderType.ConferenceCatering : OrderType.Normal),
    total,
    isPaidOnline: payment === PaymentModality.PayNow,
    isSure,
    isUnchanged: () => getAgreedContent() === content,
    check: () => store.dispatch(checkOrder()),
    submit: async ({ orderId = 0, cart }) => {
      const { responseStatus, mayHaveArrived } = await store.dispatch(
        postOrder({
          PaymentOnPickup: payment === PaymentModality.PayOnPickup,
          OrderId: orderId,
          FacilityId: cart?.facilityId ?? '',
        }),
      )
      // Only this status says that it is accepted.
      if (responseStatus === 200) return true
      return mayHaveArrived ? undefined : false
    },
  })
}
