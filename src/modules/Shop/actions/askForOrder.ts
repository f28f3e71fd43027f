import { type OpenOrder, PaymentWay } from '@/helpers/orders/OpenOrder'
import { OrderOutcome } from '@/helpers/orders/OrderOutcome'
import { readOutcome } from '@/helpers/orders/readOutcome'
import { store } from '@/helpers/store/store'
import { getSubmissionStatus } from './getSubmissionStatus'

const { DRAFT, REFUSED, PAID_IN_VAIN } = OrderOutcome

/** Asks once what has become of an order; nothing when the back end doesn't say. */
export const askForOrder = async ({ trackingId, way }: OpenOrder) => {
  const { ok, responseStatus, responseData } = await store.dispatch(
    getSubmissionStatus({ id: trackingId }),
  )
  // It has never got it.
  if (responseStatus === 404) return DRAFT
  if (!ok || !responseData) return
  const outcome = readOutcome(responseData.status, way)
  // The shop isn't told whether it was paid.
  return outcome === REFUSED && way !== PaymentWay.LATER ? PAID_IN_VAIN : outcome
}
