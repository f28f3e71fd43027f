/*
 * Passes the whole result of useOrders to the list.
 */
import { ShopOrdersList } from '../components/OrdersList/ShopOrdersList'
import { useOrders } from './useOrders'

export const ShopOrdersListContainer = () => <ShopOrdersList orders={useOrders()} />
