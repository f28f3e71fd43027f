import { useEffect, useEffectEvent } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { useParams } from 'wouter'
import { appHistory } from '@/helpers/navigation/appHistory'
import { homePath } from '@/helpers/navigation/homePath'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { setSubmission } from '../../actions/cartActions'
import { pagePaths } from '../../config'
import { PaymentStage } from '../../types/PaymentStage'

const successes = ['success', 'complete']

/**
 * The payment page leads here, and so may anybody else. The address proves nothing: it only has the
 * cart ask what has become of a payment that was begun on this device.
 */
export const PaymentReturnContainer = () => {
  const dispatch = useDispatch<AppDispatch>()
  const { id, callbackType = '' } = useParams()
  const order = useSelector(({ Order }: RootState) => Order)

  const goOn = useEffectEvent(() => {
    const orderId = Number(id)
    const isDone = successes.includes(callbackType.toLowerCase())
    if (order?.cart && order.draft?.orderId === orderId) {
      const { submission } = order.cart
      if (submission?.payment) {
        const payment = isDone ? PaymentStage.DONE : PaymentStage.FAILED
        dispatch(setSubmission({ orderId, payment }))
      } else if (isDone && !submission) {
        // It was given up in another window, and may have been made all the same.
        dispatch(setSubmission({ orderId, payment: PaymentStage.OPEN }))
      }
      return appHistory.replace(pagePaths.Cart)
    }
    // Another window may have found it out first.
    appHistory.replace(order?.lastOrder?.orderId === orderId ? pagePaths.OrderSuccess : homePath)
  })
  useEffect(() => goOn(), [])
  return null
}
