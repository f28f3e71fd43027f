/*
 * Gathers what the widget shows: the requests, the site's name and whether this is the only
 * service beside the core ones.
 */
import { useSelector } from 'react-redux'
import { useKnown } from '@/helpers/fetch/useKnown'
import { coreServices } from '@/helpers/modules/serviceLists'
import type { RootState } from '@/helpers/store/types'
import { getAllServiceRequests } from '../actions/getAllServiceRequests'
import { Widget } from '../components/Widget/Widget'

export const WidgetContainer = () => {
  // The module's state may not be there yet, hence the optional access; known is undefined then.
  const known = useSelector(({ ServiceRequest }: RootState) => ServiceRequest?.serviceRequests)
  const { data: serviceRequests, hasFailed } = useKnown(getAllServiceRequests, {}, known)
  const siteName = useSelector(({ Core }: RootState) => Core.context.site?.name ?? '')
  // Three services of which two are core leave one, so this is true.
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
