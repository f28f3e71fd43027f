import { useParams } from 'wouter'
import { useCurrency } from '@/helpers/core/useCurrency'
import { APP_ERRORS } from '@/helpers/errors/appErrors'
import { decodePart } from '@/helpers/navigation/decodePart'
import { GenericErrorPage } from '@/modules/Core/context/GenericErrorPage'
import { ShopOrderDetails } from '../components/OrderDetails/ShopOrderDetails'
import { useOrders } from './useOrders'

export const ShopOrderDetailsContainer = () => {
  const id = decodePart(useParams().id ?? '')
  const currency = useCurrency()
  const { data, hasFailed, isAnswered, onRetry } = useOrders()
  const order = data?.find(({ orderId }) => orderId === id)
  if (isAnswered && !order) return <GenericErrorPage errors={[APP_ERRORS.NOT_FOUND]} />
  return <ShopOrderDetails order={{ data: order, hasFailed, onRetry }} currency={currency} />
}
