import { store } from '@/helpers/store/store'
import { completeOrder } from '../helpers/completeOrder'
import { SubmissionStatus } from '../types/SubmissionStatus'
import { getSubmissionStatus } from './getSubmissionStatus'

const openStatuses: string[] = [SubmissionStatus.DRAFT, SubmissionStatus.PAYMENT_AWAITED]

/**
 * Whatever the page has heard of it, an order that was sent may have gone through since. Gives
 * whether that is known of all of them: before, none may be sent again.
 */
export const settleOrders = async () => {
  const sent = store.getState().Shop?.draftOrders.filter(({ submitted }) => submitted) ?? []
  for (const draft of sent) {
    const { ok, responseStatus, responseData } = await store.dispatch(
      getSubmissionStatus({ id: draft.submissionTrackingId }),
    )
    // The back end has never got it.
    if (responseStatus === 404) continue
    if (!ok || !responseData) return false
    if (!openStatuses.includes(responseData.status)) completeOrder(draft, responseData.status)
  }
  return true
}
