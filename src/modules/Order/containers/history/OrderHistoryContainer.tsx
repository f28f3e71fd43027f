import { useSelector } from 'react-redux'
import { useFetch } from '@/helpers/fetch/useFetch'
import type { RootState } from '@/helpers/store/types'
import { getOrderHistory } from '../../actions/getOrderHistory'
import { OrderHistory } from '../../components/OrderHistory/OrderHistory'
import type { FacilitiesProps } from '../FacilitiesProps'

export const OrderHistoryContainer = ({ facilities }: FacilitiesProps) => {
  const siteId = useSelector(({ Core }: RootState) => Core.context.site?.id ?? '')
  const history = useSelector(({ Order }: RootState) => Order?.orderHistory)
  const { isAnswered, ...fetching } = useFetch(getOrderHistory, { siteId }, siteId !== '')
  const orders = history?.siteId === siteId ? history.orders : undefined
  // That there are none, only the answer can say.
  const data = orders?.length || isAnswered ? orders : undefined
  return <OrderHistory orders={{ data, ...fetching }} facilities={facilities} />
}
