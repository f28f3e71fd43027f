/*
 * Feeds the order history page from the store, handing over the kept orders under the id of the
 * site they belong to, so that they can be told from those of another site.
 */
import { useSelector } from 'react-redux'
import { useKnownOfSite } from '@/helpers/siteItems/useKnownOfSite'
import type { RootState } from '@/helpers/store/types'
import { getOrderHistory } from '../../actions/getOrderHistory'
import { OrderHistory } from '../../components/OrderHistory/OrderHistory'
import type { FacilitiesProps } from '../FacilitiesProps'

export const OrderHistoryContainer = ({ facilities }: FacilitiesProps) => {
  const history = useSelector(({ Order }: RootState) => Order?.orderHistory)
  const orders = useKnownOfSite(getOrderHistory, history && { [history.siteId]: history.orders })
  return <OrderHistory orders={orders} facilities={facilities} />
}
