import { store } from '@/helpers/store/store'
import { findDraft } from '../helpers/findDraft'
import { findUnchanged } from '../helpers/findUnchanged'
import { tellNews } from '../helpers/tellNews'
import type { ShownOrder } from '../types/ShopCart'
import { ShopNotice } from '../types/ShopNotice'
import { checkout } from './checkout'
import { isTaken, postSubCart } from './postSubCart'
import { createOrder, prepareOrder } from './prepareOrder'

/** Orders what was shown, and says how that has ended wherever the user is by then. */
export const orderSubCart = (shown: ShownOrder) => {
  const trackingId = findDraft(shown.subCart)?.submissionTrackingId
  return checkout.order({
    isPaidOnline: !shown.paymentOnPickup,
    begin: () => {
      const subCart = findUnchanged(shown.subCart)
      if (subCart) return createOrder(subCart)
      const isPlaced = trackingId && store.getState().Shop?.placedId === trackingId
      tellNews(isPlaced ? ShopNotice.PLACED : ShopNotice.CHANGED)
    },
    prepare: async () => {
      const { order, isFree = false, reason } = await prepareOrder(shown)
      if (reason) tellNews(reason)
      return order && { order, isFree }
    },
    submit: async () => {
      // What costs nothing is not paid on any page.
      const options = { isCheckoutCall: true, paymentOnPickup: true }
      const result = await postSubCart(shown.subCart, options)
      // Whether the kitchen takes it is known only later.
      return isTaken(result) || result.mayHaveArrived ? undefined : false
    },
  })
}
