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
  const submission = useSelector(({ Order }: RootState) => Order?.cart?.submission)
  const lastOrder = useSelector(({ Order }: RootState) => Order?.lastOrder)

  const goOn = useEffectEvent(() => {
    const orderId = Number(id)
    if (submission?.payment && submission.orderId === orderId) {
      const isDone = successes.includes(callbackType.toLowerCase())
      const payment = isDone ? PaymentStage.DONE : PaymentStage.FAILED
      dispatch(setSubmission({ orderId, payment }))
      return appHistory.replace(pagePaths.Cart)
    }
    // Another window may have found it out first.
    appHistory.replace(lastOrder?.orderId === orderId ? pagePaths.OrderSuccess : homePath)
  })
  useEffect(() => goOn(), [])
  return null
}
