import equal from 'fast-deep-equal'
import { getSiteId } from '@/helpers/core/getSiteId'
import { appHistory } from '@/helpers/navigation/appHistory'
import { store } from '@/helpers/store/store'
import { pagePaths } from '../config'
import { completeOrder } from '../helpers/completeOrder'
import { getCurrentSiteCart } from '../helpers/getCurrentSiteCart'
import { getContent, getSubCarts, isSameOrder, type SubCart } from '../helpers/getSubCarts'
import { tellOutcome } from '../helpers/tellOutcome'
import { SubmissionStatus } from '../types/SubmissionStatus'
import { awaitStatus } from './awaitStatus'
import { postSubCart } from './postSubCart'
import { runSubmission } from './runSubmission'
import { settleOrders } from './settleOrders'

const { DRAFT, SUBMITTED } = SubmissionStatus

const place = async (shown: SubCart, paymentOnPickup: boolean) => {
  const areSettled = await settleOrders()
  const subCart = getSubCarts(getCurrentSiteCart()).find(other => isSameOrder(other, shown))
  // Another window has changed or ordered it: nobody has agreed to what is there now.
  if (!subCart || !equal(getContent(subCart), getContent(shown))) return
  const isSent =
    areSettled && (await postSubCart(subCart, { isCheckoutCall: true, paymentOnPickup }))
  const draft = store.getState().Shop?.draftOrders.find(other => isSameOrder(other, shown))
  if (!isSent || !draft?.answer) return tellOutcome(false)

  const awaited = paymentOnPickup ? [SUBMITTED] : [DRAFT, SUBMITTED]
  const status = await awaitStatus(draft.submissionTrackingId, awaited)
  if (status === SUBMITTED) return completeOrder(draft, status)
  if (!status) return tellOutcome(false)
  if (appHistory.location.pathname !== pagePaths.Cart) return
  // The end of the path will name the outcome of the payment.
  appHistory.push(pagePaths.Checkout.replace(':id', String(draft.answer.orderId)))
}

/** Orders what the cart shows. */
export const submitOrder = (shown: SubCart, paymentOnPickup: boolean) => {
  const { menuId, strDate } = shown
  const submission = { menuId, strDate, siteId: getSiteId() ?? '', paymentOnPickup }
  return runSubmission(submission, () => place(shown, paymentOnPickup))
}
