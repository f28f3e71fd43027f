import { useSelector } from 'react-redux'
import { useParams } from 'wouter'
import { useSiteId } from '@/helpers/core/useSiteId'
import { APP_ERRORS } from '@/helpers/errors/appErrors'
import { useFetch } from '@/helpers/fetch/useFetch'
import { decodePart } from '@/helpers/navigation/decodePart'
import { findById } from '@/helpers/records/findById'
import type { RootState } from '@/helpers/store/types'
import { getLinkedPath } from '@/modules/Core/api/getLinkedPath'
import { GenericErrorPage } from '@/modules/Core/context/GenericErrorPage'
import { getOne } from '../actions/getOne'
import { ContentDetails } from '../components/ContentDetails/ContentDetails'

export const ContentDetailsContainer = () => {
  const id = decodePart(useParams().id ?? '')
  const siteId = useSiteId()
  const services = useSelector(({ Core }: RootState) => Core.services.list)
  const item = useSelector(({ Content }: RootState) => findById(Content?.data ?? {}, id))
  const { isAbsent, ...fetching } = useFetch(getOne, { id, siteId }, siteId !== '')
  if (isAbsent) return <GenericErrorPage errors={[APP_ERRORS.NOT_FOUND]} />
  return (
    <ContentDetails
      item={{ data: item, ...fetching }}
      linkedPath={getLinkedPath(item?.linkedEntity, item?.linkedEntityId, services)}
    />
  )
}
