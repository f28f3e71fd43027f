import { useEffect, useEffectEvent } from 'react'
import { useParams } from 'wouter'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import { getSiteId } from '@/helpers/core/getSiteId'
import { SERVICE } from '@/helpers/modules/service'
import { appHistory } from '@/helpers/navigation/appHistory'
import { fillPath } from '@/helpers/navigation/fillPath'
import { returnFromPayment } from '@/helpers/orders/returnFromPayment'
import { withOwnState } from '@/helpers/persistence/withOwnState'
import { withReducer } from '@/helpers/persistence/withReducer'
import { store } from '@/helpers/store/store'
import { checkIfServiceAvailable } from '@/modules/Core/api/checkIfServiceAvailable'
import { findPlacedOrder } from '../actions/checkout/askForOrder'
import { checkout } from '../actions/checkout/checkout'
import { settleOrders } from '../actions/checkout/settleOrders'
import { pagePaths } from '../config'
import { orderReducer } from '../reducers/orderReducer'
import { keptFields } from '../types/keptFields'

/** Where the payment page leads back to, also at a site that takes no orders. */
const PaymentReturn = () => {
  const { id, callbackType = '' } = useParams()
  const orderId = Number(id)

  const goOn = useEffectEvent(async () => {
    const { openOrders = [], lastOrder } = store.getState().Order ?? {}
    await returnFromPayment({
      order: openOrders.find(order => order.stage && order.orderId === orderId),
      callbackType,
      cartPath: checkIfServiceAvailable(SERVICE.FOOD_ORDER) ? pagePaths.Cart : undefined,
      hear: checkout.hear,
      settle: () => store.dispatch(settleOrders()),
      findPath: async () => {
        // Another window may have found it out first.
        if (lastOrder?.orderId === orderId) return pagePaths.OrderSuccess
        const found = await findPlacedOrder(getSiteId() ?? '', orderId)
        return found?.order && fillPath(pagePaths.OrderHistoryDetails, { id: orderId })
      },
    })
    // Another window may have heard of it before the cart was there.
    const isPlaced = store.getState().Order?.lastOrder?.orderId === orderId
    if (isPlaced && appHistory.location.pathname === pagePaths.Cart) {
      appHistory.replace(pagePaths.OrderSuccess)
    }
  })
  useEffect(() => {
    goOn()
  }, [])
  return <LoadingPage />
}

export default withReducer('Order', orderReducer, keptFields)(withOwnState('Order')(PaymentReturn))
