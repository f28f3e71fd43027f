import { encodePairs, type Pair } from '@/helpers/fetch/encodePairs'
import type { ContentPageItem } from '../types/ContentPageItem'

const mapService = 'https://maps.apple.com/'

/** Shows a place on a map: by its address, or closer up by its position. */
export const getMapLink = (page: ContentPageItem, addressLines: string[]) => {
  const { name, addressLine1, addressLine2, addressLine3, geoCoordinates } = page
  const open = (...place: Pair[]) => `${mapService}?${encodePairs([...place, ['q', name]])}`
  if (addressLine1 || addressLine2 || addressLine3) {
    return open(['z', 17], ['address', addressLines.join(', ')])
  }
  if (!geoCoordinates) return
  return open(['z', 19], ['ll', `${geoCoordinates.latitude},${geoCoordinates.longitude}`])
}
