/*
 * Chooses between an error page and the details of one event. Both refusals are checked before the
 * details, and an event not found takes precedence over a denied permission.
 */
import { APP_ERRORS } from '@/helpers/errors/appErrors'
import { GenericErrorPage } from '@/modules/Core/context/GenericErrorPage'
import { EventDetails } from '../components/EventDetails/EventDetails'
import { useGETEvent } from './useGETEvent'
import { usePOSTPreferences } from './usePOSTPreferences'

export const EventDetailsContainer = () => {
  const { eventDetails, onDifferentSite, permissionDenied, notFound } = useGETEvent()
  // Passed down as onStarClick, so it is called with the event itself.
  const { mutate } = usePOSTPreferences()
  if (notFound) return <GenericErrorPage errors={[APP_ERRORS.NOT_FOUND]} />
  if (permissionDenied) return <GenericErrorPage errors={[permissionDenied]} />
  return <EventDetails event={eventDetails} isOfOtherSite={onDifferentSite} onStarClick={mutate} />
}
