import { useSelector } from 'react-redux'
import { useFetch } from '@/helpers/fetch/useFetch'
import type { RootState } from '@/helpers/store/types'
import { settleSubmission } from '../../actions/checkout/settleSubmission'

/**
 * While the cart is being ordered: waits for the end of that, or finds out what has become of it
 * where nobody is left to tell.
 */
export const useSubmission = (isWanted = true) => {
  const cart = useSelector(({ Order }: RootState) => Order?.cart)
  return useFetch(
    settleSubmission,
    { trackingId: cart?.submissionTrackingId, payment: cart?.submission?.payment },
    isWanted && cart?.submission !== undefined,
  )
}
