/*
 * Fits the shared payment return page to food orders by giving it their checkout, service and cart
 * path, and a way to look up an order by its number. The page is wrapped in its own state and in
 * the reducer for Order.
 */
import { getSiteId } from '@/helpers/core/getSiteId'
import { SERVICE } from '@/helpers/modules/service'
import { fillPath } from '@/helpers/navigation/fillPath'
import { withOwnState } from '@/helpers/persistence/withOwnState'
import { withReducer } from '@/helpers/persistence/withReducer'
import { PaymentReturn } from '@/modules/Core/context/orders/PaymentReturn'
import { findPlacedOrder } from '../actions/checkout/askForOrder'
import { checkout } from '../actions/checkout/checkout'
import { pagePaths } from '../config'
import { orderReducer } from '../reducers/orderReducer'
import { keptFields } from '../types/keptFields'

const findPath = async (orderId: number) => {
  const found = await findPlacedOrder(getSiteId() ?? '', orderId)
  // Without an order the result is undefined and no path is made.
  return found?.order && fillPath(pagePaths.OrderHistoryDetails, { id: orderId })
}

/** Where the payment page leads back to, also at a site that takes no orders. */
const Page = () => (
  <PaymentReturn
    checkout={checkout}
    service={SERVICE.FOOD_ORDER}
    cartPath={pagePaths.Cart}
    findPath={findPath}
  />
)

export default withReducer('Order', orderReducer, keptFields)(withOwnState('Order')(Page))
