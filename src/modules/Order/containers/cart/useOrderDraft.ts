import { useSelector } from 'react-redux'
import { useFetch } from '@/helpers/fetch/useFetch'
import type { RootState } from '@/helpers/store/types'
import { saveDraft } from '../../actions/checkout/saveDraft'
import { getCartContent } from '../../helpers/cart/getCartContent'
import { useCurrentCart } from './useCurrentCart'

/** The price of the cart. As long as a page shows it, each change has the cart priced anew. */
export const useOrderDraft = (canBeHad = true) => {
  const cart = useCurrentCart()
  const draft = useSelector(({ Order }: RootState) => Order?.draft)
  const content = cart && getCartContent(cart)
  const isPriced = draft !== undefined && draft.pricedContent === content
  const isWanted = canBeHad && cart && !isPriced
  const { hasFailed, isAnswered, onRetry } = useFetch(
    saveDraft,
    { content, trackingId: cart?.submissionTrackingId },
    Boolean(isWanted),
  )
  return {
    /** Nothing while the price is that of an earlier state. */
    draft: isPriced ? draft : undefined,
    /** An answer may also bring no price. */
    hasFailed: hasFailed || isAnswered,
    onRetry,
  }
}
