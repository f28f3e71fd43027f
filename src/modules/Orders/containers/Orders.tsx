import { Redirect } from 'wouter'
import { pagePaths } from '@/modules/Shop/config'

/** Serves the orders of a site whose only way to order is the shop: they are there. */
const Orders = () => <Redirect to={pagePaths.OrdersList} replace />

export default Orders
