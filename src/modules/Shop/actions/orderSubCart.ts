import { getSiteId } from '@/helpers/core/getSiteId'
import { findDraft } from '../helpers/findDraft'
import { findUnchanged } from '../helpers/findUnchanged'
import { getLinesPrice } from '../helpers/getLinesPrice'
import { getContent } from '../helpers/getSubCarts'
import type { ShownOrder, SubCart } from '../types/ShopCart'
import { checkOrder } from './checkOrder'
import { checkout } from './checkout'
import { draftAnew } from './draftAnew'
import { getTrackingId, postSubCart } from './postSubCart'

const createOrder = (subCart: SubCart) => {
  const { menuId, strDate: date, items } = subCart
  const answer = findDraft(subCart)?.answer
  return {
    trackingId: getTrackingId(subCart),
    orderId: answer?.orderId,
    siteId: getSiteId() ?? '',
    date,
    menuId,
    answer,
    content: getContent(subCart),
    price: getLinesPrice(items),
  }
}

/** Orders what was shown, and says how that has ended wherever the user is by then. */
export const orderSubCart = ({ subCart, total, paymentOnPickup }: ShownOrder, isSure: boolean) => {
  // One that is paid later is placed by a checkout call.
  const options = { isCheckoutCall: !paymentOnPickup, paymentOnPickup: false }
  const getCurrent = () => findUnchanged(subCart) ?? subCart
  return checkout.order({
    trackingId: findDraft(subCart)?.submissionTrackingId,
    total,
    isPaidOnline: !paymentOnPickup,
    isSure,
    isUnchanged: () => findUnchanged(subCart) !== undefined,
    check: () => checkOrder(subCart),
    draft: () => postSubCart(getCurrent(), options),
    draftAnew: () => draftAnew(getCurrent(), options, !paymentOnPickup),
    createOrder: () => createOrder(getCurrent()),
    submit: async () => {
      const placing = { isCheckoutCall: true, paymentOnPickup: true }
      const { ok, mayHaveArrived } = await postSubCart(getCurrent(), placing)
      // Whether the kitchen takes it is known only later.
      return ok || mayHaveArrived ? undefined : false
    },
  })
}
