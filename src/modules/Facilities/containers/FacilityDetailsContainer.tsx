import { useSelector } from 'react-redux'
import { useParams } from 'wouter'
import { APP_ERRORS } from '@/helpers/errors/appErrors'
import { useFetch } from '@/helpers/fetch/useFetch'
import { decodePart } from '@/helpers/navigation/decodePart'
import { getOwn } from '@/helpers/records/getOwn'
import type { RootState } from '@/helpers/store/types'
import { GenericErrorPage } from '@/modules/Core/context/GenericErrorPage'
import { getOne } from '../actions/getOne'
import { FacilityDetails } from '../components/FacilityDetails/FacilityDetails'

export const FacilityDetailsContainer = () => {
  const id = decodePart(useParams().id ?? '')
  const services = useSelector(({ Core }: RootState) => Core.services.list)
  const facility = useSelector(({ Facilities }: RootState) => getOwn(Facilities?.data ?? {}, id))
  const { isAbsent, answer, ...fetching } = useFetch(getOne, { id })
  if (isAbsent) return <GenericErrorPage errors={[APP_ERRORS.NOT_FOUND]} />
  // The back end may write its id in another way than an old address does.
  const data = facility ?? answer
  return <FacilityDetails facility={{ data, ...fetching }} services={services} />
}
