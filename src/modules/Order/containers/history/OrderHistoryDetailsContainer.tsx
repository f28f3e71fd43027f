/*
 * Shows the order whose id is in the address, drawing on the cart it was placed from, the details
 * kept in the store and a fresh answer. The first two count only if their order id matches, and
 * they also tell which site to ask. Kept details fill the page until the answer replaces them.
 */
import { useSelector } from 'react-redux'
import { useParams } from 'wouter'
import { APP_ERRORS } from '@/helpers/errors/appErrors'
import { useFetch } from '@/helpers/fetch/useFetch'
import type { RootState } from '@/helpers/store/types'
import { GenericErrorPage } from '@/modules/Core/context/GenericErrorPage'
import { getOrderDetails } from '../../actions/getOrderDetails'
import { OrderHistoryDetails } from '../../components/OrderHistoryDetails/OrderHistoryDetails'
import type { FacilitiesProps } from '../FacilitiesProps'

export const OrderHistoryDetailsContainer = ({ facilities }: FacilitiesProps) => {
  const orderId = Number(useParams().id)
  const site = useSelector(({ Core }: RootState) => Core.context.site)
  const kept = useSelector(({ Order }: RootState) => Order?.orderDetails)
  const placed = useSelector(({ Order }: RootState) => Order?.placed)
  const sent = placed?.orderId === orderId ? placed.cart : undefined
  const opened = kept?.orderId === orderId ? kept : undefined
  // Who has gone to another site since still looks at this order.
  const known = sent ?? opened
  const siteId = known?.siteId ?? site?.id ?? ''
  // An order of another site keeps its own currency; the current site's applies only where the
  // sites are the same.
  const currency = siteId === site?.id ? site?.currency?.isoCode : known?.currency
  const isNumber = Number.isInteger(orderId)
  const { answer, isAbsent, ...fetching } = useFetch(
    getOrderDetails,
    { siteId, orderId, currency, placedId: placed?.orderId },
    siteId !== '' && isNumber,
  )
  // A missing id or one like 'abc' becomes NaN, so it is never asked for and ends here. The return
  // has to stay below the hooks, whose order must not change between renders.
  if (isAbsent || !isNumber) return <GenericErrorPage errors={[APP_ERRORS.NOT_FOUND]} />

  const data = answer ?? opened
  const facility = facilities.data?.find(({ id }) => id === data?.facilityId)
  return (
    <OrderHistoryDetails
      order={{ data, ...fetching }}
      sent={sent?.menuPortionItems}
      facilityName={facility?.title}
      currency={currency}
    />
  )
}
