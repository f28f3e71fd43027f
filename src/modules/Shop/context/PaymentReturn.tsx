import { useEffect, useEffectEvent } from 'react'
import { useParams } from 'wouter'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import { getSiteId } from '@/helpers/core/getSiteId'
import { SERVICE } from '@/helpers/modules/service'
import { fillPath } from '@/helpers/navigation/fillPath'
import { returnFromPayment } from '@/helpers/orders/returnFromPayment'
import { withOwnState } from '@/helpers/persistence/withOwnState'
import { withReducer } from '@/helpers/persistence/withReducer'
import { store } from '@/helpers/store/store'
import { checkIfServiceAvailable } from '@/modules/Core/api/checkIfServiceAvailable'
import { checkout, settleOrders } from '../actions/checkout'
import { getOrders } from '../actions/getOrders'
import { pagePaths } from '../config'
import { shopReducer } from '../reducers/shopReducer'
import { keptFields } from '../types/keptFields'

const findOrder = async (orderId: number) => {
  const { ok, responseData } = await store.dispatch(getOrders({ siteId: getSiteId() ?? '' }))
  const isThere = ok && responseData?.orders.some(order => order.orderId === `${orderId}`)
  return isThere ? fillPath(pagePaths.OrderDetails, { id: orderId }) : undefined
}

/** Where the payment page leads back to, also at a site that has no shop. */
const PaymentReturn = () => {
  const { id, callbackType = '' } = useParams()
  const orderId = Number(id)

  const goOn = useEffectEvent(() =>
    returnFromPayment({
      order: store
        .getState()
        .Shop?.openOrders?.find(order => order.stage && order.orderId === orderId),
      callbackType,
      cartPath: checkIfServiceAvailable(SERVICE.FOOD_MENUS) ? pagePaths.Cart : undefined,
      hear: checkout.hear,
      settle: () => store.dispatch(settleOrders()),
      findPath: () => findOrder(orderId),
    }),
  )
  useEffect(() => {
    goOn()
  }, [])
  return <LoadingPage />
}

export default withReducer('Shop', shopReducer, keptFields)(withOwnState('Shop')(PaymentReturn))
