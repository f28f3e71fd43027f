import { useSelector } from 'react-redux'
import { useFetch } from '@/helpers/fetch/useFetch'
import { coreServices } from '@/helpers/modules/serviceLists'
import type { RootState } from '@/helpers/store/types'
import { getAllServiceRequests } from '../actions/getAllServiceRequests'
import { Widget } from '../components/Widget/Widget'

export const WidgetContainer = () => {
  const { hasFailed } = useFetch(getAllServiceRequests, {})
  const serviceRequests = useSelector(
    ({ ServiceRequest }: RootState) => ServiceRequest?.serviceRequests,
  )
  const siteName = useSelector(({ Core }: RootState) => Core.context.site?.name ?? '')
  const isSoleService = useSelector(
    ({ Core }: RootState) =>
      Core.services.list.filter(({ name }) => !coreServices.includes(name)).length <= 1,
  )
  return (
    <Widget
      serviceRequests={serviceRequests}
      hasFailed={hasFailed}
      siteName={siteName}
      isSoleService={isSoleService}
    />
  )
}
