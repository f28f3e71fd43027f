/*
 * Fits the shared PaymentReturn page to the shop: it gets the checkout action, the service, the
 * path of the cart and findPath, which looks an order up at the back end. The export ties the page
 * to the 'Shop' state and its reducer.
 */
import { getSiteId } from '@/helpers/core/getSiteId'
import { SERVICE } from '@/helpers/modules/service'
import { fillPath } from '@/helpers/navigation/fillPath'
import { withOwnState } from '@/helpers/persistence/withOwnState'
import { withReducer } from '@/helpers/persistence/withReducer'
import { store } from '@/helpers/store/store'
import { PaymentReturn } from '@/modules/Core/context/orders/PaymentReturn'
import { checkout } from '../actions/checkout'
import { getOrders } from '../actions/getOrders'
import { pagePaths } from '../config'
import { shopReducer } from '../reducers/shopReducer'
import { keptFields } from '../types/keptFields'

const findPath = async (orderId: number) => {
  const { ok, responseData } = await store.dispatch(getOrders({ siteId: getSiteId() ?? '' }))
  // The list has its ids as strings, so 5 is compared as '5'. A failed request counts like an
  // order that isn't there: both give undefined.
  const isThere = ok && responseData?.orders.some(order => order.orderId === `${orderId}`)
  return isThere ? fillPath(pagePaths.OrderDetails, { id: orderId }) : undefined
}

/** Where the payment page leads back to, also at a site that has no shop. */
const Page = () => (
  <PaymentReturn
    checkout={checkout}
    service={SERVICE.FOOD_MENUS}
    cartPath={pagePaths.Cart}
    findPath={findPath}
  />
)

export default withReducer('Shop', shopReducer, keptFields)(withOwnState('Shop')(Page))
