import equal from 'fast-deep-equal'
import { getSiteId } from '@/helpers/core/getSiteId'
import { appHistory } from '@/helpers/navigation/appHistory'
import { store } from '@/helpers/store/store'
import { pagePaths } from '../config'
import { completeOrder } from '../helpers/completeOrder'
import { getCurrentSiteCart } from '../helpers/getCurrentSiteCart'
import { getContent, getSubCarts, isSameOrder } from '../helpers/getSubCarts'
import { tellChange, tellOutcome } from '../helpers/tellOutcome'
import type { SubCart } from '../types/ShopCart'
import { SubmissionStatus } from '../types/SubmissionStatus'
import { awaitStatus } from './awaitStatus'
import { getSubmissionStatus } from './getSubmissionStatus'
import { postSubCart } from './postSubCart'
import { runSubmission } from './runSubmission'
import { settleOrders } from './settleOrders'

const { DRAFT, SUBMITTED } = SubmissionStatus

const findDraft = (shown: SubCart) =>
  store.getState().Shop?.draftOrders.find(other => isSameOrder(other, shown))

/** Nothing where it isn't what the user has agreed to any more. */
const findUnchanged = (shown: SubCart) =>
  getSubCarts(getCurrentSiteCart()).find(
    other => isSameOrder(other, shown) && equal(getContent(other), getContent(shown)),
  )

const tellOfOtherWindow = async (id = '') => {
  const { ok, responseData } = await store.dispatch(getSubmissionStatus({ id }))
  if (ok && responseData?.status === SUBMITTED) tellOutcome(true)
  else tellChange()
}

const place = async (shown: SubCart, paymentOnPickup: boolean, trackingId?: string) => {
  if (!navigator.onLine) return false
  if (!findUnchanged(shown)) {
    await tellOfOtherWindow(trackingId)
    return true
  }
  if (!(await settleOrders())) return false
  const subCart = findUnchanged(shown)
  if (!subCart) return true
  const status = await postSubCart(subCart, { isCheckoutCall: true, paymentOnPickup })
  // Unless it was refused, an order to be paid later may have got through whatever was answered.
  const isRefused = status !== undefined && status >= 400 && status < 500
  if (status !== 201 && (isRefused || !paymentOnPickup)) return false
  const draft = findDraft(shown)
  if (!draft?.answer) return false

  const awaited = paymentOnPickup ? [SUBMITTED] : [DRAFT, SUBMITTED]
  const outcome = await awaitStatus(draft.submissionTrackingId, awaited)
  if (outcome === SUBMITTED) completeOrder(draft, outcome)
  else if (outcome && appHistory.location.pathname === pagePaths.Cart) {
    // The end of the path will name the outcome of the payment.
    appHistory.push(pagePaths.Checkout.replace(':id', String(draft.answer.orderId)))
  }
  return outcome !== undefined
}

/** Orders what the cart shows. */
export const submitOrder = (shown: SubCart, paymentOnPickup: boolean) => {
  const { menuId, strDate } = shown
  const submission = { menuId, strDate, siteId: getSiteId() ?? '', paymentOnPickup }
  const trackingId = findDraft(shown)?.submissionTrackingId
  return runSubmission(submission, () => place(shown, paymentOnPickup, trackingId))
}
