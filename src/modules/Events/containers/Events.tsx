/*
 * Shows the module's list page or the page of one event, and sends a shared address on to that
 * page. Both pages read the Events part of the store and start their own fetch; what they draw
 * comes from the store, so an event that is already there can be shown before its answer arrives.
 * A click on the star takes the same way on either page: the wanted state is dispatched, and the
 * user is told only if that fails. The reducer is attached at the bottom, under the key that the
 * selectors read.
 */
import { useCallback } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { object, picklist, safeParse } from 'valibot'
import { Redirect, Route, useParams } from 'wouter'
import { tellFailure } from '@/components/molecules/Toast/tellFailure'
import {
  type ListSettingsProps,
  useListSettings,
} from '@/components/templates/ListPage/useListSettings'
import { useSiteId } from '@/helpers/core/useSiteId'
import { APP_ERRORS } from '@/helpers/errors/appErrors'
import { PERMISSION_ERRORS } from '@/helpers/errors/permissionErrors'
import { useFetch } from '@/helpers/fetch/useFetch'
import { decodePart } from '@/helpers/navigation/decodePart'
import { fillPath } from '@/helpers/navigation/fillPath'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withReducer } from '@/helpers/persistence/withReducer'
import { findById } from '@/helpers/records/findById'
import { findSiteOf } from '@/helpers/siteItems/findSiteOf'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { GenericErrorPage } from '@/modules/Core/context/GenericErrorPage'
import { EventDetails } from '../components/EventDetails/EventDetails'
import { EventsList } from '../components/EventsList/EventsList'
import { modulePath, pagePaths, sharedPath } from '../config'
import { eventsConfig } from '../config/eventsConfig'
import {
  defaultState,
  eventsReducer,
  getOne,
  getPreferences,
  keptFields,
  toggleInterest,
} from '../slice'
import type { EventItem } from '../types/EventItem'
import { useEvents } from './useEvents'

/**
 * Accepts only a body whose error code is one of the known permission errors; a missing body or
 * another code fails to match and counts as no denial.
 */
const Denial = object({ error: object({ code: picklist(Object.values(PERMISSION_ERRORS)) }) })

/** The event of the address: at once as far as it is known, and in full when it has been read. */
const useGETEvent = () => {
  const id = decodePart(useParams().id ?? '')
  const siteId = useSelector(({ Core }: RootState) => Core.context.site?.id)
  const event = useSelector(({ Events }: RootState) => findById(Events?.data ?? {}, id))
  const { isAbsent, refusal, ...fetching } = useFetch(getOne, { id })
  const denial = safeParse(Denial, refusal?.body)
  // An event without known sites gives an empty list, and then onDifferentSite stays false: the
  // page claims another site only when there are sites and none is the user's.
  const sites = event?.sites ?? []
  return {
    eventDetails: { data: event, ...fetching },
    onDifferentSite: sites.length > 0 && !sites.some(site => site.id === siteId),
    permissionDenied: denial.success ? denial.output.error.code : undefined,
    notFound: isAbsent || refusal?.status === 400,
  }
}

/** Gives an event its star, or takes it away. */
const usePOSTPreferences = () => {
  const dispatch = useDispatch<AppDispatch>()
  const userSiteId = useSiteId()
  const list = useSelector(({ Events }: RootState) => Events?.list)
  const mutate = useCallback(
    async ({ id, isUserInterested }: Pick<EventItem, 'id' | 'isUserInterested'>) => {
      // The request names the state that is wanted, not a flip: true becomes false here, once, so
      // sending the same request again would not turn the star back.
      const wanted = { eventId: id, isUserInterested: !isUserInterested }
      // The page of an event stays open when the user goes to another site.
      const siteId = findSiteOf(id, userSiteId, list)
      const { ok, mayHaveArrived } = await dispatch(toggleInterest({ ...wanted, siteId }))
      if (!ok) tellFailure({ mayHaveArrived, isRepeatable: true })
    },
    [dispatch, userSiteId, list],
  )
  return { mutate }
}

const EventDetailsContainer = () => {
  const { eventDetails, onDifferentSite, permissionDenied, notFound } = useGETEvent()
  // Called before the early returns, because React needs the same hooks in the same order on each
  // render.
  const { mutate } = usePOSTPreferences()
  if (notFound) return <GenericErrorPage errors={[APP_ERRORS.NOT_FOUND]} />
  if (permissionDenied) return <GenericErrorPage errors={[permissionDenied]} />
  return <EventDetails event={eventDetails} isOfOtherSite={onDifferentSite} onStarClick={mutate} />
}

const EventsListContainer = (props: ListSettingsProps) => {
  // Without the fallback, taking preferences out of a slice that isn't there would throw.
  const { preferences } = useSelector(({ Events }: RootState) => Events) ?? defaultState
  useFetch(getPreferences, {}, eventsConfig().displayPreferencesFilter)
  // Two hooks are called inside this JSX, which works because it is built on each render without a
  // condition.
  return (
    <EventsList
      {...props}
      events={useEvents()}
      preferences={preferences}
      onStarClick={usePOSTPreferences().mutate}
    />
  )
}

const EventsRouter = () => {
  // Called in the router and not in the list page, so that what the hook holds doesn't belong to a
  // page that goes away when an event is opened.
  const listSettings = useListSettings()
  // The redirect replaces the history entry, so going back doesn't land on the shared address and
  // redirect again.
  return (
    <ModuleRoutes modulePath={modulePath}>
      <Route path={sharedPath}>
        {({ id }) => (
          <Redirect to={fillPath(pagePaths.EventDetails, { id: decodePart(id) })} replace />
        )}
      </Route>
      <Route path={pagePaths.EventDetails} component={EventDetailsContainer} />
      <Route path={pagePaths.Module}>
        <EventsListContainer {...listSettings} />
      </Route>
    </ModuleRoutes>
  )
}

export default withReducer('Events', eventsReducer, keptFields)(EventsRouter)
