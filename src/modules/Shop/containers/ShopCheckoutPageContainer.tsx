/*
 * Receives the user after a payment and settles it. The order id in the address is matched with a
 * draft in the store that is being paid; without one, the user is sent to the cart. While the
 * answer says that the order is still a draft, the user can continue or leave the payment, and
 * either action is followed by settling again. In other cases the page offers just another try.
 */
import { useSelector } from 'react-redux'
import { Redirect, useParams } from 'wouter'
import { OpenOrderPage } from '@/components/templates/NoticePage/OpenOrderPage'
import { useFetch } from '@/helpers/fetch/useFetch'
import type { LangProps } from '@/helpers/languages/types'
import { OrderOutcome } from '@/helpers/orders/OrderOutcome'
import type { RootState } from '@/helpers/store/types'
import { continuePayment, leavePayment } from '../actions/leavePayment'
import { settlePayment } from '../actions/settlePayment'
import { pagePaths } from '../config'
import { withLang } from '../context/withLang'
import type { ShopDraftOrder } from '../types/ShopDraftOrder'

interface CheckoutProps extends LangProps<'Shop', 'CheckoutPage'> {
  draft: ShopDraftOrder
  callbackType: string
}

const View = ({ draft, callbackType, label }: CheckoutProps) => {
  const { menuId, strDate } = draft
  const { answer, isAnswered, hasFailed, onRetry } = useFetch(settlePayment, {
    menuId,
    strDate,
    callbackType,
  })
  const isUnpaid = answer === OrderOutcome.DRAFT
  const act = async (action: (draft: ShopDraftOrder) => Promise<unknown>) => {
    await action(draft)
    // The action's own result is not used: the new state of the payment comes from asking again,
    // so this has to wait for the action to finish.
    onRetry()
  }
  return (
    <OpenOrderPage
      pageTitle={label('Ref: Page title')}
      title={label('Notice')}
      reason={isUnpaid ? 'Ref: Payment is open' : 'Ref: Payment is checked'}
      isAsking={!isAnswered && !hasFailed}
      goOn={isUnpaid ? () => act(continuePayment) : onRetry}
      giveUp={isUnpaid ? () => act(leavePayment) : undefined}
    />
  )
}
const Checkout = withLang(['CheckoutPage'])(View)

/** The payment page leads here, and so may anybody else: only what was begun on this device counts. */
export const ShopCheckoutPageContainer = () => {
  const { id, callbackType = '' } = useParams()
  // The address holds text and the order id is a number, so '42' finds 42. A missing or
  // non-numeric id becomes NaN, which equals nothing.
  const draft = useSelector(({ Shop }: RootState) =>
    Shop?.draftOrders.find(({ answer, isPaying }) => isPaying && answer?.orderId === Number(id)),
  )
  if (!draft) return <Redirect to={pagePaths.Cart} replace />
  return <Checkout draft={draft} callbackType={callbackType} />
}
