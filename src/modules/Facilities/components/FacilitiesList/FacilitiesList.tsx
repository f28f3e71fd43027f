/*
 * Shows the facilities of a site as a searchable list of tiles, each with its next opening hours
 * and a link to its details. `View` turns every facility into a tile and leaves search, loading
 * and failure to `ListPage`. Which shortcuts a tile gets depends on the facility's type and on the
 * services of the site.
 */
import { CommentIcon } from '@/components/atoms/Icons/CommentIcon'
import { StoreIcon } from '@/components/atoms/Icons/StoreIcon'
import { PlaceIllustration } from '@/components/atoms/Illustrations/PlaceIllustration'
import { StoredImage } from '@/components/atoms/StoredImage/StoredImage'
import type { TileItem } from '@/components/organisms/TilesList/types'
import { Column } from '@/components/templates/Container/Column'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import type { ListSettingsProps } from '@/components/templates/ListPage/useListSettings'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import { useToday } from '@/helpers/dates/useToday'
import type { LangProps } from '@/helpers/languages/types'
import { getReviewPath } from '@/helpers/modules/paths/getReviewPath'
import { PATH_REVIEW_TYPES } from '@/helpers/modules/paths/PATH_REVIEW_TYPES'
import { REDIRECTED_PAGES } from '@/helpers/modules/paths/REDIRECTED_PAGES'
import type { SiteService } from '@/helpers/modules/SiteService'
import { fillPath } from '@/helpers/navigation/fillPath'
import { getFacilityType } from '../../api/getFacilityType'
import { pagePaths } from '../../config'
import { FacilityTypePicture } from '../../context/FacilityTypePicture'
import { withLang } from '../../context/withLang'
import { getNextHours } from '../../helpers/getNextHours'
import { getOfferingPath } from '../../helpers/getOfferingPath'
import { hasReviews } from '../../helpers/hasReviews'
import type { Facility } from '../../types/Facility'
import { FacilityType } from '../../types/FacilityType'

interface FacilitiesListProps extends ListSettingsProps {
  facilities: Fetched<Facility[]>
  services: SiteService[]
}

/**
 * An unknown type gets no shortcut to an offering in the list, although the details page does
 * count it as having one. A facility with an `externalUrl` gets past this list whatever its type.
 */
const withoutOffering: FacilityType[] = [FacilityType.Undefined, FacilityType.NonFoodNonRetail]

const View = ({
  facilities,
  services,
  settings,
  onSettingsChange,
  label,
}: FacilitiesListProps & LangProps<'Facilities', 'FacilitiesList'>) => {
  // The hours are those of the day: whoever comes back to the app must not read yesterday's.
  useToday()
  // Reviews depend on the site's services, not on the facility, so this is asked once for all
  // tiles.
  const canReview = hasReviews(services)
  const offering = (linkPath: string) => ({
    element: <StoreIcon title={label('see offering')} />,
    linkPath,
  })
  // With reviews on and a service for orders, a 'Food - Retail' facility gets two shortcuts,
  // review and then offering; a 'Non-food - Non-retail' one without an `externalUrl` gets the
  // review only.
  const toItem = (facility: Facility): TileItem => {
    const { id, title, images, externalUrl, openingHours = [] } = facility
    const type = getFacilityType(facility)
    const review = {
      element: <CommentIcon title={label('Review')} />,
      linkPath: getReviewPath(REDIRECTED_PAGES.FACILITIES, PATH_REVIEW_TYPES.OUTLET, id),
    }
    const hasOffering = externalUrl || !withoutOffering.includes(type)
    // Having something to offer is not enough: `getOfferingPath` must also find a path among the
    // services. Without one the value is falsy and the shortcut is left out below.
    const offeringPath = hasOffering && getOfferingPath(facility, services)
    return {
      id,
      title,
      imgElement: <StoredImage id={images?.[0]} fallback={<FacilityTypePicture type={type} />} />,
      description: getNextHours(openingHours, label),
      // Half of the hours would send people to a closed door.
      longTileTextVisible: true,
      linkPath: fillPath(pagePaths.FacilityDetails, { id }),
      addendum: label('Ref: See details'),
      highlightedActions: [
        ...(canReview ? [review] : []),
        ...(offeringPath ? [offering(offeringPath)] : []),
      ],
    }
  }

  // While the facilities are not known, `items` is undefined rather than an empty list, so that
  // "not yet known" and "none" stay apart.
  return (
    <ListPage
      title={label('Ref: Page title')}
      hasBackLink={false}
      fetched={facilities}
      items={facilities.data?.map(toItem)}
      search={{ searchableKeys: ['title'] }}
      settings={settings}
      onSettingsChange={onSettingsChange}
      aside={
        <Column.Complementary>
          <PlaceIllustration />
        </Column.Complementary>
      }
    />
  )
}

/**
 * `label` is supplied here, so whoever renders the list passes only `FacilitiesListProps`.
 */
export const FacilitiesList = withLang(['FacilitiesList'])(View)
