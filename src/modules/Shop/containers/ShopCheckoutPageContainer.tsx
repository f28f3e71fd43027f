import { useSelector } from 'react-redux'
import { Redirect, useParams } from 'wouter'
import { useFetch } from '@/helpers/fetch/useFetch'
import { OrderOutcome } from '@/helpers/orders/OrderOutcome'
import type { RootState } from '@/helpers/store/types'
import { continuePayment, leavePayment } from '../actions/leavePayment'
import { settlePayment } from '../actions/settlePayment'
import { ShopCheckoutPage } from '../components/CheckoutPage/ShopCheckoutPage'
import { pagePaths } from '../config'
import type { ShopDraftOrder } from '../types/ShopDraftOrder'

interface CheckoutProps {
  draft: ShopDraftOrder
  callbackType: string
}

const Checkout = ({ draft, callbackType }: CheckoutProps) => {
  const { menuId, strDate } = draft
  const { answer, isAnswered, hasFailed, onRetry } = useFetch(settlePayment, {
    menuId,
    strDate,
    callbackType,
  })
  const act = async (action: (draft: ShopDraftOrder) => Promise<unknown>) => {
    await action(draft)
    onRetry()
  }
  return (
    <ShopCheckoutPage
      isChecking={!isAnswered && !hasFailed}
      isUnpaid={answer === OrderOutcome.DRAFT}
      onRetry={onRetry}
      onContinue={() => act(continuePayment)}
      onLeave={() => act(leavePayment)}
    />
  )
}

/** The payment page leads here, and so may anybody else: only what was begun on this device counts. */
export const ShopCheckoutPageContainer = () => {
  const { id, callbackType = '' } = useParams()
  const draft = useSelector(({ Shop }: RootState) =>
    Shop?.draftOrders.find(({ answer, isPaying }) => isPaying && answer?.orderId === Number(id)),
  )
  if (!draft) return <Redirect to={pagePaths.Cart} replace />
  return <Checkout draft={draft} callbackType={callbackType} />
}
