/*
 * Wraps one order of the cart in the functions that a checkout needs: to find its draft, post it,
 * check it and record it. They share `shown`, the order as the user saw it, but look up the
 * present state at each call, so two calls may give different results.
 */
import equal from 'fast-deep-equal'
import { getSiteId } from '@/helpers/core/getSiteId'
import { findDraft } from '../helpers/findDraft'
import { findUnchanged } from '../helpers/findUnchanged'
import { getLinesPrice } from '../helpers/getLinesPrice'
import { getContent } from '../helpers/getSubCarts'
import type { SubCart } from '../types/ShopCart'
import { checkMenu } from './checkOrder'
import { checkout } from './checkout'
import { type PostOptions, postSubCart } from './postSubCart'

/** With the prices of the menu: the same dishes may cost more by now. */
const describe = (subCart: SubCart) => [getContent(subCart), getLinesPrice(subCart.items)]

/** An order of the cart, as it is priced and ordered. */
export const getBasket = (shown: SubCart, options: PostOptions) => {
  // What was shown stands in when no unchanged order is found.
  const getCurrent = () => findUnchanged(shown) ?? shown
  return {
    getCurrent,
    getIds: () => {
      const draft = findDraft(shown)
      return draft && { trackingId: draft.submissionTrackingId, orderId: draft.answer?.orderId }
    },
    // An earlier answer is used again only if content and price are both the same. If the lines
    // came to 10 when the order was recorded and come to 12 now, the descriptions differ and there
    // is no draft to reuse.
    getDraft: () => {
      const id = findDraft(shown)?.submissionTrackingId
      const order = checkout.getState().openOrders?.find(({ trackingId }) => trackingId === id)
      const isSame = order?.subCart && equal(describe(order.subCart), describe(getCurrent()))
      return isSame ? order.answer : undefined
    },
    post: () => postSubCart(getCurrent(), options),
    check: () => checkMenu(shown),
    // Without a draft the tracking id is empty and `answer` is undefined. The site is the one
    // where the user is at the time of the call.
    createOrder: () => {
      const { submissionTrackingId: trackingId = '', answer } = findDraft(shown) ?? {}
      const ids = { trackingId, orderId: answer?.orderId, siteId: getSiteId() ?? '' }
      return { ...ids, date: shown.strDate, answer, subCart: getCurrent() }
    },
  }
}
