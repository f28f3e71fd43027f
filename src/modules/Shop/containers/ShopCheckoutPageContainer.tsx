import { useEffect, useEffectEvent } from 'react'
import { useSelector } from 'react-redux'
import { Redirect, useParams } from 'wouter'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { RootState } from '@/helpers/store/types'
import { confirmPayment } from '../actions/confirmPayment'
import { ShopCheckoutPage } from '../components/CheckoutPage/ShopCheckoutPage'
import { pagePaths } from '../config'
import type { ShopDraftOrder } from '../types/ShopDraftOrder'

interface CheckoutProps {
  draft: ShopDraftOrder
  /** What the payment came to, or any other text before that. */
  callbackType: string
}

/** The cart stays: nothing was bought. */
const fail = () => appHistory.replace(pagePaths.OrderFailed)

const Checkout = ({ draft, callbackType }: CheckoutProps) => {
  const isConfirming = useSelector(({ Shop }: RootState) => Shop?.submission !== undefined)
  const confirm = useEffectEvent(() => confirmPayment(draft))
  useEffect(() => {
    if (callbackType === 'Complete') confirm()
  }, [callbackType])
  if (callbackType === 'Timeout') return <Redirect to={pagePaths.Cart} replace />
  if (callbackType === 'Error') return <Redirect to={pagePaths.OrderFailed} replace />
  return (
    <ShopCheckoutPage
      isConfirming={isConfirming}
      onSuccess={() => confirmPayment(draft)}
      onCancel={() => appHistory.push(pagePaths.Cart)}
      onFail={fail}
    />
  )
}

export const ShopCheckoutPageContainer = () => {
  const { id, callbackType = '' } = useParams()
  const draft = useSelector(({ Shop }: RootState) =>
    Shop?.draftOrders.find(({ answer }) => answer?.orderId === Number(id)),
  )
  if (!draft) return <Redirect to={pagePaths.Cart} replace />
  return <Checkout draft={draft} callbackType={callbackType} />
}
