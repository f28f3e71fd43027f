import { type OpenOrder, OrderStage } from '@/helpers/orders/OpenOrder'
import { OrderOutcome } from '@/helpers/orders/OrderOutcome'
import { readOutcome } from '@/helpers/orders/readOutcome'
import { store } from '@/helpers/store/store'
import { getSubmissionStatus } from './getSubmissionStatus'

const { DRAFT, REFUSED, PAID_IN_VAIN } = OrderOutcome
const { SENT, UNPAID } = OrderStage

/** Asks once what has become of an order; nothing when the back end doesn't say. */
export const askForOrder = async ({ trackingId, stage }: OpenOrder) => {
  const { ok, responseStatus, responseData } = await store.dispatch(
    getSubmissionStatus({ id: trackingId }),
  )
  // It has never got it.
  if (responseStatus === 404) return DRAFT
  if (!ok || !responseData) return
  const outcome = readOutcome(responseData.status, stage !== SENT)
  // The shop isn't told whether it was paid.
  const mayBePaid = stage && stage !== SENT && stage !== UNPAID
  return outcome === REFUSED && mayBePaid ? PAID_IN_VAIN : outcome
}
