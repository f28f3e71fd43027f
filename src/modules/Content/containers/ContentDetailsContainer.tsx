/*
 * Shows the news item named in the path, using the stored copy while a request for it runs. The
 * site sent with the request is worked out from the stored lists and the user's site, so it need
 * not be the one the user is in.
 */
import { useSelector } from 'react-redux'
import { useParams } from 'wouter'
import { useSiteId } from '@/helpers/core/useSiteId'
import { APP_ERRORS } from '@/helpers/errors/appErrors'
import { useFetch } from '@/helpers/fetch/useFetch'
import { decodePart } from '@/helpers/navigation/decodePart'
import { findById } from '@/helpers/records/findById'
import { findSiteOf } from '@/helpers/siteItems/findSiteOf'
import type { RootState } from '@/helpers/store/types'
import { getLinkedPath } from '@/modules/Core/api/getLinkedPath'
import { GenericErrorPage } from '@/modules/Core/context/GenericErrorPage'
import { ContentDetails } from '../components/ContentDetails/ContentDetails'
import { getOne } from '../slice'

export const ContentDetailsContainer = () => {
  const id = decodePart(useParams().id ?? '')
  const userSiteId = useSiteId()
  const services = useSelector(({ Core }: RootState) => Core.services.list)
  // Stays undefined until the item is stored; the site is then looked up by the id from the path.
  const item = useSelector(({ Content }: RootState) => findById(Content?.data ?? {}, id))
  // Who goes to another site elsewhere goes on reading.
  const siteId = useSelector(({ Content }: RootState) =>
    findSiteOf(item?.id ?? id, userSiteId, Content?.list),
  )
  const { isAbsent, ...fetching } = useFetch(getOne, { id, siteId }, siteId !== '')
  // Stands after all the hooks, since React needs them to run in the same order on each render.
  if (isAbsent) return <GenericErrorPage errors={[APP_ERRORS.NOT_FOUND]} />
  return (
    <ContentDetails
      item={{ data: item, ...fetching }}
      linkedPath={getLinkedPath(item?.linkedEntity, item?.linkedEntityId, services)}
    />
  )
}
