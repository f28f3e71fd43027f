/*
 * Shows one facility with its picture, note, contact, opening hours and description, and buttons
 * for its offering and a review. `View` waits for the facility through `LoadablePage` and only
 * then renders `Details`, which can therefore read the fields without asking whether there is a
 * facility. The buttons depend on the facility and on the services of the site.
 */
import type { MouseEvent } from 'react'
import { Button } from '@/components/atoms/Button/Button'
import { FacilityPlaceholderPicture } from '@/components/atoms/Pictures/FacilityPlaceholderPicture'
import { StoredImage } from '@/components/atoms/StoredImage/StoredImage'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { ContentDetailsPage } from '@/components/templates/ContentDetailsPage/ContentDetailsPage'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import { LoadablePage } from '@/components/templates/Loadable/LoadablePage'
import type { LangProps } from '@/helpers/languages/types'
import { navigateTo } from '@/helpers/links/navigateTo'
import { getReviewPath } from '@/helpers/modules/paths/getReviewPath'
import { PATH_REVIEW_TYPES } from '@/helpers/modules/paths/PATH_REVIEW_TYPES'
import { REDIRECTED_PAGES } from '@/helpers/modules/paths/REDIRECTED_PAGES'
import type { SiteService } from '@/helpers/modules/SiteService'
import { appHistory } from '@/helpers/navigation/appHistory'
import { getFacilityType } from '../../api/getFacilityType'
import { FacilityContactCard } from '../../context/FacilityContactCard'
import { FacilityDescriptionCard } from '../../context/FacilityDescriptionCard'
import { FacilityOpeningHoursCard } from '../../context/FacilityOpeningHoursCard'
import { withLang } from '../../context/withLang'
import { getOfferingPath } from '../../helpers/getOfferingPath'
import { hasReviews } from '../../helpers/hasReviews'
import type { Facility } from '../../types/Facility'
import { FacilityType } from '../../types/FacilityType'

interface DetailsProps extends LangProps<'Facilities', 'FacilityDetails'> {
  facility: Facility
  services: SiteService[]
}

/**
 * From outside the facility comes wrapped with the state of its request; `DetailsProps` has the
 * bare one.
 */
interface FacilityDetailsProps extends Omit<DetailsProps, 'facility'> {
  facility: Fetched<Facility>
}

/**
 * A facility with neither an `externalUrl` nor a type has no offering. One with a type name that
 * the table lacks has: it maps to `Undefined`, which differs from `NonFoodNonRetail`.
 */
const Details = ({ facility, services, label }: DetailsProps) => {
  const { id, images, externalUrl, facilityType, menuNote } = facility
  // Here a type that the app doesn't know counts as one that has something to offer.
  const hasOffering =
    externalUrl || (facilityType && getFacilityType(facility) !== FacilityType.NonFoodNonRetail)
  // Falsy when there is nothing to offer or no path to it, and then the button is dropped.
  const offering = hasOffering && getOfferingPath(facility, services)
  // The path names this page as the origin, and the review is of kind `FACILITY`, where the list
  // uses `OUTLET`; the two must not be swapped.
  const review = () =>
    appHistory.push(
      getReviewPath(REDIRECTED_PAGES.FACILITY_DETAILS, PATH_REVIEW_TYPES.FACILITY, id),
    )
  // Conditions that fail leave falsy entries, which the filter removes. What is left is an array
  // of elements, hence the keys.
  const actions = [
    offering && (
      <Button key="offering" onClick={(event: MouseEvent) => navigateTo(event, offering)}>
        {label('See the offering')}
      </Button>
    ),
    hasReviews(services) && (
      <Button key="review" onClick={review}>
        {label('Ref: Review')}
      </Button>
    ),
  ].filter(Boolean)

  // The page gets false instead of an empty array when no button is left.
  return (
    <ContentDetailsPage
      title={label('Ref: Page title')}
      header={{
        image: <StoredImage id={images?.[0]} fallback={<FacilityPlaceholderPicture />} />,
        children: (
          <Title tag={TitleTag.H2} size={TitleSize.HEADLINES}>
            {facility.title}
          </Title>
        ),
      }}
      actions={actions.length > 0 && actions}
    >
      {menuNote && <Notification look={NotificationLook.INFO} title={menuNote} />}
      <FacilityContactCard facility={facility} label={label} />
      <FacilityOpeningHoursCard facility={facility} label={label} />
      <FacilityDescriptionCard facility={facility} label={label} />
    </ContentDetailsPage>
  )
}

/**
 * The title is needed here as well as in `Details`, for the time in which there is no facility to
 * show. The spread hands over the data together with the state of the request.
 */
const View = ({ facility, ...props }: FacilityDetailsProps) => (
  <LoadablePage title={props.label('Ref: Page title')} {...facility}>
    {known => <Details {...props} facility={known} />}
  </LoadablePage>
)

export const FacilityDetails = withLang(['FacilityDetails'])(View)
