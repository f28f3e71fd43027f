/*
 * Shows the facilities as tiles that can be searched by title, each leading to the form for a
 * review of that facility. `withModuleContext` wraps the view for the facility service and
 * `withLang` for its labels; the view then turns each facility into a tile with `toItem`.
 */
import { ArrowRightIcon } from '@/components/atoms/Icons/ArrowRightIcon'
import { PlaceIllustration } from '@/components/atoms/Illustrations/PlaceIllustration'
import { StoredImage } from '@/components/atoms/StoredImage/StoredImage'
import type { TileItem } from '@/components/organisms/TilesList/types'
import { Column } from '@/components/templates/Container/Column'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import type { LangProps } from '@/helpers/languages/types'
import { getReviewPath } from '@/helpers/modules/paths/getReviewPath'
import { PATH_REVIEW_TYPES } from '@/helpers/modules/paths/PATH_REVIEW_TYPES'
import { REDIRECTED_PAGES } from '@/helpers/modules/paths/REDIRECTED_PAGES'
import { SERVICE } from '@/helpers/modules/service'
import { withModuleContext } from '@/helpers/modules/withModuleContext'
import { getFacilityType } from '@/modules/Facilities/api/getFacilityType'
import { FacilityTypePicture } from '@/modules/Facilities/context/FacilityTypePicture'
import type { Facility } from '@/modules/Facilities/types/Facility'
import { FacilityType } from '@/modules/Facilities/types/FacilityType'
import { withLang } from '../../context/withLang'

/**
 * For these types no picture is drawn, so their tiles stay without one unless the facility has an
 * image of its own.
 */
const withoutPicture: FacilityType[] = [FacilityType.Undefined, FacilityType.ConferenceCatering]

const toItem = (facility: Facility): TileItem => {
  const { id, title, images } = facility
  const type = getFacilityType(facility)
  // Used in two places: as the whole picture where a facility has no image, and as the fallback of
  // `StoredImage` where it has one. With `images` of ['a', 'b'] the tile shows 'a'; with an empty
  // list or none it shows the picture of the type, or nothing for the types above.
  const fallback = withoutPicture.includes(type) ? undefined : <FacilityTypePicture type={type} />
  return {
    id,
    title,
    imgElement: images?.[0] ? <StoredImage id={images[0]} fallback={fallback} /> : fallback,
    linkPath: getReviewPath(REDIRECTED_PAGES.FACILITIES, PATH_REVIEW_TYPES.FACILITY, id),
    highlightedActions: [{ element: <ArrowRightIcon /> }],
  }
}

/**
 * Until there is data, `items` is undefined and not an empty list, which keeps "not known yet"
 * apart from "no facilities"; `fetched` hands the state of the request to the page.
 */
const View = ({
  facilities,
  label,
}: { facilities?: Fetched<Facility[]> } & LangProps<'Review', 'FacilityPicker'>) => (
  <ListPage
    title={label('Ref: Page title')}
    hasBackLink={false}
    fetched={facilities}
    items={facilities?.data?.map(toItem)}
    search={{ searchableKeys: ['title'], placeholder: label('Ref: Search facility name') }}
    aside={
      <Column.Complementary>
        <PlaceIllustration />
      </Column.Complementary>
    }
  />
)

/** Where a review begins that was not begun at its facility. */
export const FacilityPicker = withModuleContext(
  SERVICE.FACILITY,
  'withFacilities',
)(withLang(['FacilityPicker'])(View))
