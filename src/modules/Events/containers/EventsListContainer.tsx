/*
 * Connects the list page to the store: it starts the fetch of the preferences, reads them from the
 * Events slice and passes them on with the events and the star handler.
 */
import { useSelector } from 'react-redux'
import type { ListSettingsProps } from '@/components/templates/ListPage/useListSettings'
import { useFetch } from '@/helpers/fetch/useFetch'
import type { RootState } from '@/helpers/store/types'
import { getPreferences } from '../actions/getPreferences'
import { EventsList } from '../components/EventsList/EventsList'
import { eventsConfig } from '../config/eventsConfig'
import { defaultState } from '../reducers/eventsReducer'
import { useEvents } from './useEvents'
import { usePOSTPreferences } from './usePOSTPreferences'

export const EventsListContainer = (props: ListSettingsProps) => {
  // The default state stands in while the slice is undefined, so the list gets an empty array of
  // preferences.
  const { preferences } = useSelector(({ Events }: RootState) => Events) ?? defaultState
  useFetch(getPreferences, {}, eventsConfig().displayPreferencesFilter)
  return (
    <EventsList
      {...props}
      events={useEvents()}
      preferences={preferences}
      onStarClick={usePOSTPreferences().mutate}
    />
  )
}
