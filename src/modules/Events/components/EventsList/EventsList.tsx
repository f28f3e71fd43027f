/*
 * Builds the list page of events, divided into sections by day. The fetched events first get their
 * days, and that enriched list feeds both the sections and the filters. The current day and the
 * chosen day come from hooks, so a new day recomputes everything that depends on it. ListPage
 * receives the corrected settings, while changes go straight to onSettingsChange. Results are
 * memoized, so unrelated renders don't rebuild them.
 */
import { useCallback, useMemo } from 'react'
import { PlaceIllustration } from '@/components/atoms/Illustrations/PlaceIllustration'
import { useShareModal } from '@/components/molecules/ShareModal/useShareModal'
import { Column } from '@/components/templates/Container/Column'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import type { ListSettingsProps } from '@/components/templates/ListPage/useListSettings'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import { useToday } from '@/helpers/dates/useToday'
import type { LangProps } from '@/helpers/languages/types'
import { fillPath } from '@/helpers/navigation/fillPath'
import { sharedPath } from '../../config'
import { eventsConfig } from '../../config/eventsConfig'
import { withLang } from '../../context/withLang'
import { getDateSections } from '../../helpers/getDateSections'
import { getOccurrences } from '../../helpers/getOccurrences'
import type { EventItem } from '../../types/EventItem'
import type { EventPreference } from '../../types/EventPreference'
import type { ListedEvent } from '../../types/ListedEvent'
import { EventTile } from './EventTile'
import { anyDay, getFilters } from './getFilters'
import { useChosenDay } from './useChosenDay'

interface EventsListProps extends ListSettingsProps {
  events: Fetched<EventItem[]>
  preferences: EventPreference[]
  onStarClick: (event: EventItem) => void
}

/**
 * Search looks at titles only, not at places or descriptions.
 */
const searchableKeys = ['title'] as const
/**
 * Stands in while there is no data, so that sections and filters can count on an array.
 */
const none: ListedEvent[] = []
// Half a day would look like a whole one.
const config = { collapsibleSections: false, wholeSections: true }

const View = ({
  events,
  preferences,
  settings: lastSettings,
  onSettingsChange,
  onStarClick,
  label,
  languageCode,
}: EventsListProps & LangProps<'Events', 'EventsList'>) => {
  // An event can have several occurrences, and an occurrence several days; flatMap joins them into
  // one flat list per event. Filters and calendar marks look days up in it.
  const list = useMemo(
    () =>
      events.data?.map(event => ({
        ...event,
        days: getOccurrences(event).flatMap(({ days }) => days),
      })) ?? none,
    [events.data],
  )
  const today = useToday()
  // From here on use these settings, not lastSettings: they differ when the remembered day has
  // passed, and page and sections must agree on the day.
  const { day, settings } = useChosenDay(lastSettings, today)
  const { triggerShareModal, shareOptionsModal } = useShareModal({ label })
  // The date filter works on whole events, so one that takes place on three days would pass with
  // all three. Handing over the chosen day as well is what leaves only the section of that day.
  // The value for all dates is no day, hence undefined.
  const sections = useMemo(
    () =>
      getDateSections({
        events: list,
        today,
        chosenDay: day === anyDay ? undefined : day,
        languageCode,
      }),
    [list, today, day, languageCode],
  )
  // today is a dependency for the sake of tomorrow too: getFilters reads that from the clock, and
  // would otherwise keep the old date after midnight.
  const filter = useMemo(
    () => ({
      filters: getFilters(list, preferences, today, label),
    }),
    [list, preferences, today, label],
  )
  const share = useCallback(
    ({ id, title }: EventItem) => triggerShareModal(title, fillPath(sharedPath, { id })),
    [triggerShareModal],
  )
  // Leaving out onStarClick is how a tile is told to have no star.
  const renderEvent = useCallback(
    (event: EventItem) => (
      <EventTile
        event={event}
        onStarClick={eventsConfig().isInterestEnabled ? onStarClick : undefined}
        onShare={share}
        label={label}
      />
    ),
    [onStarClick, share, label],
  )

  return (
    <ListPage
      title={label('Ref: Page title')}
      hasBackLink={false}
      fetched={events}
      items={list}
      sections={sections}
      config={config}
      itemRenderer={renderEvent}
      search={{
        searchableKeys,
        placeholder: label('Ref: Search'),
      }}
      filter={filter}
      settings={settings}
      onSettingsChange={onSettingsChange}
      hideFilterTitle
      aside={
        <Column.Complementary>
          <PlaceIllustration />
        </Column.Complementary>
      }
    >
      {shareOptionsModal}
    </ListPage>
  )
}

export const EventsList = withLang(['EventsList'])(View)
