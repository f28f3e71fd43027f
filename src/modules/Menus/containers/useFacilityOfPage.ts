import { useParams } from 'wouter'
import { decodePart } from '@/helpers/navigation/decodePart'
import { isSameId } from '@/helpers/records/findById'
import { useFoodFacilities } from './useFoodFacilities'

/** The facility that the address names, if it belongs to the user's site. */
export const useFacilityOfPage = () => {
  const id = decodePart(useParams().facilityId ?? '')
  const { data, hasFailed, isAnswered, onRetry } = useFoodFacilities()
  const facility = data?.find(other => isSameId(other.id, id))
  return { facility: { data: facility, hasFailed, onRetry }, isMissing: isAnswered && !facility }
}
