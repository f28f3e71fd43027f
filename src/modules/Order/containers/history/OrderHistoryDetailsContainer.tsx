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
  const siteId = site?.id ?? ''
  const kept = useSelector(({ Order }: RootState) => Order?.orderDetails)
  const isNumber = Number.isInteger(orderId)
  const { answer, isAbsent, ...fetching } = useFetch(
    getOrderDetails,
    { siteId, orderId },
    siteId !== '' && isNumber,
  )
  if (isAbsent || !isNumber) return <GenericErrorPage errors={[APP_ERRORS.NOT_FOUND]} />

  const data = answer ?? (kept?.orderId === orderId ? kept : undefined)
  const facility = facilities.find(({ id }) => id === data?.facilityId)
  return (
    <OrderHistoryDetails
      order={{ data, ...fetching }}
      facilityName={facility?.title}
      currency={site?.currency?.isoCode}
    />
  )
}
