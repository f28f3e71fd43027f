import { findUnchanged } from '../helpers/findUnchanged'
import type { ShownOrder } from '../types/ShopCart'
import { checkOrder } from './checkOrder'
import { checkout } from './checkout'
import { getBasket } from './getBasket'
import { postSubCart } from './postSubCart'

/** Orders what was shown, and says how that has ended wherever the user is by then. */
export const orderSubCart = (
  { subCart: shown, total, paymentOnPickup }: ShownOrder,
  isSure: boolean,
) => {
  // One that is paid later is placed by a checkout call.
  const basket = getBasket(shown, { isCheckoutCall: !paymentOnPickup, paymentOnPickup: false })
  return checkout.order({
    ...basket,
    total,
    isPaidOnline: !paymentOnPickup,
    isSure,
    isUnchanged: () => findUnchanged(shown) !== undefined,
    check: () => checkOrder(shown),
    submit: async () => {
      const placing = { isCheckoutCall: true, paymentOnPickup: true }
      const { ok, mayHaveArrived } = await postSubCart(basket.getCurrent(), placing)
      // Whether the kitchen takes it is known only later.
      return ok || mayHaveArrived ? undefined : false
    },
  })
}
