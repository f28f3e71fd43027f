/*
 * Shows the order whose id is in the address, looked up among those that useOrders returns. Once
 * they are answered without it, an order kept elsewhere in the store leads back to the list, and
 * an unknown one to an error page.
 */
import { useSelector } from 'react-redux'
import { Redirect, useParams } from 'wouter'
import { useCurrency } from '@/helpers/core/useCurrency'
import { APP_ERRORS } from '@/helpers/errors/appErrors'
import { decodePart } from '@/helpers/navigation/decodePart'
import type { RootState } from '@/helpers/store/types'
import { GenericErrorPage } from '@/modules/Core/context/GenericErrorPage'
import { ShopOrderDetails } from '../components/OrderDetails/ShopOrderDetails'
import { pagePaths } from '../config'
import type { ShopOrder } from '../types/ShopOrder'
import { useOrders } from './useOrders'

export const ShopOrderDetailsContainer = () => {
  const id = decodePart(useParams().id ?? '')
  const currency = useCurrency()
  const { data, hasFailed, isAnswered, onRetry } = useOrders()
  const isShown = ({ orderId }: ShopOrder) => orderId === id
  const isKnown = useSelector(({ Shop }: RootState) =>
    Object.values(Shop?.orders ?? {}).some(orders => orders.some(isShown)),
  )
  // Stays undefined while loading or after a failure; the details page is then rendered with
  // hasFailed and onRetry to go by.
  const order = data?.find(isShown)
  // It is that of the site which the user has left.
  if (isAnswered && !order && isKnown) return <Redirect to={pagePaths.OrdersList} replace />
  if (isAnswered && !order) return <GenericErrorPage errors={[APP_ERRORS.NOT_FOUND]} />
  return <ShopOrderDetails order={{ data: order, hasFailed, onRetry }} currency={currency} />
}
