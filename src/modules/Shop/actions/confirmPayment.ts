/*
 * Completes an order after its payment, once the back end reports it as submitted. The wait runs
 * as the task of `runSubmission`, whose result tells whether that happened.
 */
import { getSiteId } from '@/helpers/core/getSiteId'
import { completeOrder } from '../helpers/completeOrder'
import type { ShopDraftOrder } from '../types/ShopDraftOrder'
import { SubmissionStatus } from '../types/SubmissionStatus'
import { awaitStatus } from './awaitStatus'
import { runSubmission } from './runSubmission'

/** An address that says "paid" proves nothing: only the back end knows. */
export const confirmPayment = (draft: ShopDraftOrder) => {
  const { menuId, strDate, submissionTrackingId } = draft
  const submission = { menuId, strDate, siteId: getSiteId() ?? '', paymentOnPickup: false }
  return runSubmission(submission, async () => {
    // Gives `undefined` when the tries are used up, or at once when the store has no `submission`.
    // The order is then not completed here.
    const status = await awaitStatus(submissionTrackingId, [SubmissionStatus.SUBMITTED])
    if (status) completeOrder(draft, status)
    return status !== undefined
  })
}
