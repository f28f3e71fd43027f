/*
 * Shows the address of a page in a card, which becomes a link when the place can be found on a
 * map. The address lines are put together first, because both the link and the visible text are
 * made from them.
 */
import { Card } from '@/components/atoms/Card/Card'
import { LocationPinIcon } from '@/components/atoms/Icons/LocationPinIcon'
import { StoredImage } from '@/components/atoms/StoredImage/StoredImage'
import { getAddressLines } from '@/helpers/addresses/getAddressLines'
import { encodePairs, type Pair } from '@/helpers/fetch/encodePairs'
import { capitalize } from '@/helpers/languages/capitalize'
import type { Label } from '@/helpers/languages/types'
import type { ContentPageItem } from '../../types/ContentPageItem'
import styles from './Details.module.css'

const mapService = 'https://maps.apple.com/'

/** Shows a place on a map: by its address, or closer up by its position. */
const getMapLink = (page: ContentPageItem, addressLines: string[]) => {
  const { name, addressLine1, addressLine2, addressLine3, geoCoordinates } = page
  // The name goes last, as in `?z=17&address=…&q=…`.
  const open = (...place: Pair[]) => `${mapService}?${encodePairs([...place, ['q', name]])}`
  // A city alone doesn't count as an address here: the link then uses the coordinates, if there
  // are any.
  if (addressLine1 || addressLine2 || addressLine3) {
    return open(['z', 17], ['address', addressLines.join(', ')])
  }
  // This tests the object and not its numbers, so a latitude of 0 is still a position.
  if (!geoCoordinates) return
  return open(['z', 19], ['ll', `${geoCoordinates.latitude},${geoCoordinates.longitude}`])
}

/** Where something is. All of it leads to a map, if that can find the place. */
export const AddressCard = ({ page, label }: { page: ContentPageItem; label: Label }) => {
  const lines = getAddressLines({
    line1: page.addressLine1,
    line2: page.addressLine2,
    line3: page.addressLine3,
    city: page.addressCity,
    postalCode: page.addressPostalCode,
    stateOrProvince: page.addressState,
    country: page.addressCountry,
  })
  const link = getMapLink(page, lines)
  const { mapImageId } = page
  // A page with just a city ends here, and its city isn't shown.
  if (!link && !mapImageId) return null

  const map = label('map', capitalize)
  // The word for a map stands in when there are neither lines nor an image, so that a link made
  // from coordinates has a text.
  const place = (
    <>
      {mapImageId && <StoredImage id={mapImageId} alt={map} className={styles.picture} />}
      {lines.length || mapImageId ? lines.map((line, index) => <div key={index}>{line}</div>) : map}
    </>
  )
  return (
    <Card className="mb-M">
      {link ? (
        <a href={link} target="_blank" rel="noreferrer" className={styles.place}>
          <div>{place}</div>
          <LocationPinIcon className="icon_primary" />
        </a>
      ) : (
        place
      )}
    </Card>
  )
}
