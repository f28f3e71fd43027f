/*
 * Places the order that the cart shows, as the one submission that may run. Older orders are
 * settled first, then the cart is compared with what was shown, the order is posted and its status
 * asked for. Depending on the answers it ends as placed or refused, moves on to the payment page,
 * or stays unknown. Each wait may outlast a change of the cart, so the sub cart is looked up again
 * after it.
 */
import equal from 'fast-deep-equal'
import { getSiteId } from '@/helpers/core/getSiteId'
import { findOutcome } from '@/helpers/orders/findOutcome'
import { OrderOutcome } from '@/helpers/orders/OrderOutcome'
import { readOutcome } from '@/helpers/orders/readOutcome'
import { store } from '@/helpers/store/store'
import { withTimeLimit } from '@/helpers/timers/withTimeLimit'
import { findDraft } from '../helpers/findDraft'
import { findTrouble } from '../helpers/findTrouble'
import { getCurrentSiteCart } from '../helpers/getCurrentSiteCart'
import { getContent, getSubCarts, isSameOrder } from '../helpers/getSubCarts'
import { tellChange, tellOutcome, tellTakenTime } from '../helpers/tellOutcome'
import type { SubCart } from '../types/ShopCart'
import { payOnline } from './payOnline'
import { postSubCart } from './postSubCart'
import { readStatus } from './readStatus'
import { runSubmission } from './runSubmission'
import { settleOrder } from './settleOrder'
import { settleOrders } from './settleOrders'

const { PLACED, REFUSED } = OrderOutcome

const secondsToWait = 10

/** Nothing where it isn't what the user has agreed to any more. */
const findUnchanged = (shown: SubCart) =>
  getSubCarts(getCurrentSiteCart()).find(
    other => isSameOrder(other, shown) && equal(getContent(other), getContent(shown)),
  )

/**
 * The cart no longer holds what was shown, perhaps because the order went through elsewhere: a
 * placed status is told as such, anything else as a change.
 */
const tellOfOtherWindow = async (id = '') => {
  const status = await readStatus(id)
  if (status && readOutcome(status, false) === PLACED) tellOutcome(PLACED)
  else tellChange()
}

const place = async (shown: SubCart, paymentOnPickup: boolean, trackingId?: string) => {
  if (!navigator.onLine) return tellOutcome(REFUSED)
  if (!findUnchanged(shown)) return tellOfOtherWindow(trackingId)
  // Both a status that nobody knows and ten seconds without an answer stop here, before anything
  // is posted.
  if (!(await withTimeLimit(secondsToWait, settleOrders()))) return tellOutcome()
  const subCart = findUnchanged(shown)
  const draft = findDraft(shown)
  // What was settled, or has left the menu, is told already.
  if (!subCart || !draft || subCart.items.some(findTrouble)) return

  // The promise is kept, because it is awaited twice: first with a time limit, then to its end.
  const post = postSubCart(subCart, { isCheckoutCall: true, paymentOnPickup })
  if (!(await withTimeLimit(secondsToWait, post))) tellOutcome()
  // It may still arrive: until it can't, nobody says that nothing was sent.
  const result = await post
  const { menuId, strDate } = shown
  if (result.isTimeTaken) {
    store.dispatch({ type: 'ORDER_NOT_PLACED', menuId, strDate, isRefused: false })
    return tellTakenTime(subCart)
  }
  // This concerns orders paid at pickup, where the post itself places the order; one that is paid
  // online isn't placed by it.
  const mayBePlaced = paymentOnPickup && (result.ok || result.mayHaveArrived)
  // With payment at pickup, a draft status isn't final, as the post may still be on its way; with
  // online payment any known outcome will do. A post that clearly failed is asked about once.
  const outcome = await findOutcome({
    ask: () => settleOrder(draft),
    isFinal: found => !paymentOnPickup || found === PLACED || found === REFUSED,
    attempts: result.ok || mayBePlaced ? undefined : 1,
  })
  // settleOrder has told the user of both outcomes already.
  if (outcome === PLACED || outcome === REFUSED) return
  if (mayBePlaced) return tellOutcome()
  // The back end has the order and it is still open, so what is left is to pay it.
  if (outcome && result.responseStatus === 201) return payOnline(shown)
  if (outcome) store.dispatch({ type: 'ORDER_NOT_PLACED', menuId, strDate, isRefused: false })
  tellOutcome(REFUSED)
}

/** Orders what the cart shows. */
export const submitOrder = (shown: SubCart, paymentOnPickup: boolean) => {
  const { menuId, strDate } = shown
  const submission = { menuId, strDate, siteId: getSiteId() ?? '', paymentOnPickup }
  // Read before waiting for the turn: by then the draft may have left the store, and its status
  // could no longer be asked for.
  const trackingId = findDraft(shown)?.submissionTrackingId
  return runSubmission(submission, () => place(shown, paymentOnPickup, trackingId))
}
