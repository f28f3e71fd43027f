/*
 * Turns facilities into the tiles of a home page carousel. Each facility gets a link, a picture
 * and an arrow action, while title, id and the link to the whole list go through to
 * `WidgetCarousel` untouched.
 */
import { ArrowRightIcon } from '@/components/atoms/Icons/ArrowRightIcon'
import { ReceiptIcon } from '@/components/atoms/Icons/ReceiptIcon'
import { StoredImage } from '@/components/atoms/StoredImage/StoredImage'
import type { CarouselProps } from '@/components/organisms/Carousel/Carousel'
import { WidgetCarousel } from '@/components/organisms/Carousel/WidgetCarousel'
import type { TileItem } from '@/components/organisms/TilesList/types'
import { capitalize } from '@/helpers/languages/capitalize'
import type { Label } from '@/helpers/languages/types'
import { getFacilityType } from '../api/getFacilityType'
import type { Facility } from '../types/Facility'
import { FacilityTypePicture } from './FacilityTypePicture'

/**
 * What is picked from `CarouselProps` is passed on as it comes; the rest is used up here.
 */
interface FacilitiesCarouselProps extends Pick<CarouselProps, 'id' | 'title' | 'linkPath'> {
  /** Absent until they are known. */
  facilities: Facility[] | undefined
  hasFailed: boolean
  /** Where the app shows what a facility offers. */
  getPath: (facility: Facility) => string
  /** Shown where there are none. */
  emptyText: string
  label: Label
}

/** The places of a site on the home page, each with the way to what it offers. */
export const FacilitiesCarousel = ({
  facilities,
  hasFailed,
  getPath,
  emptyText,
  label,
  ...carousel
}: FacilitiesCarouselProps) => {
  // The tile and its arrow share one `linkPath`, so both lead to the same place.
  const toTile = (facility: Facility): TileItem => {
    const { id, title, images, externalUrl } = facility
    // With `||` an empty address counts as none, and `getPath` decides.
    const linkPath = externalUrl || getPath(facility)
    // Serves as the fallback of the stored image, so it matters for a facility whose `images` is
    // missing or empty.
    const picture = <FacilityTypePicture type={getFacilityType(facility)} />
    return {
      id,
      title,
      imgElement: <StoredImage id={images?.[0]} fallback={picture} />,
      linkPath,
      highlightedActions: [
        { element: <ArrowRightIcon title={label('see more', capitalize)} />, linkPath },
      ],
    }
  }
  // While `facilities` is undefined, `items` is too. An empty array stays an empty array, which
  // keeps "not known yet" apart from "there are none".
  return (
    <WidgetCarousel
      {...carousel}
      linkText={label('see all (as in see all items)', capitalize)}
      items={facilities?.map(toTile)}
      hasFailed={hasFailed}
      placeholder={{ icon: <ReceiptIcon />, title: emptyText }}
    />
  )
}
