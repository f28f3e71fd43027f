/*
 * Shows the one facility that the route names. `useFetch` runs `getOne`, whose answer lands in the
 * store, and the facility is read back from there by its id.
 */
import { useSelector } from 'react-redux'
import { useParams } from 'wouter'
import { APP_ERRORS } from '@/helpers/errors/appErrors'
import { useFetch } from '@/helpers/fetch/useFetch'
import { decodePart } from '@/helpers/navigation/decodePart'
import { findById } from '@/helpers/records/findById'
import type { RootState } from '@/helpers/store/types'
import { GenericErrorPage } from '@/modules/Core/context/GenericErrorPage'
import { getOne } from '../actions/getOne'
import { FacilityDetails } from '../components/FacilityDetails/FacilityDetails'

export const FacilityDetailsContainer = () => {
  // Without an `id` in the route this is an empty string, so the hooks below still run in the same
  // order.
  const id = decodePart(useParams().id ?? '')
  const services = useSelector(({ Core }: RootState) => Core.services.list)
  // The slice may not be in the store yet, hence the empty record.
  const facility = useSelector(({ Facilities }: RootState) => findById(Facilities?.data ?? {}, id))
  const { isAbsent, ...fetching } = useFetch(getOne, { id })
  // Has to stay below the hooks, since React needs the same ones on every render.
  if (isAbsent) return <GenericErrorPage errors={[APP_ERRORS.NOT_FOUND]} />
  return <FacilityDetails facility={{ data: facility, ...fetching }} services={services} />
}
