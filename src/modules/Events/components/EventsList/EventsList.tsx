import { useCallback, useMemo } from 'react'
import { PlaceIllustration } from '@/components/atoms/Illustrations/PlaceIllustration'
import { useShareModal } from '@/components/molecules/ShareModal/useShareModal'
import { getSelectedValues } from '@/components/organisms/Filters/Filtering'
import { Column } from '@/components/templates/Container/Column'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import type { ListSettingsProps } from '@/components/templates/ListPage/useListSettings'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import type { LangProps } from '@/helpers/languages/types'
import { fillPath } from '@/helpers/navigation/fillPath'
import { sharedPath } from '../../config'
import { eventsConfig } from '../../config/eventsConfig'
import { withLang } from '../../context/withLang'
import { getDateSections } from '../../helpers/getDateSections'
import type { EventItem } from '../../types/EventItem'
import type { EventPreference } from '../../types/EventPreference'
import { EventTile } from './EventTile'
import { anyDay, dateFilterId, getFilters } from './getFilters'

interface EventsListProps extends ListSettingsProps {
  events: Fetched<EventItem[]>
  preferences: EventPreference[]
  onStarClick: (event: EventItem) => void
}

const searchableKeys = ['title'] as const
const none: EventItem[] = []
// Half a day would look like a whole one.
const config = { collapsibleSections: false, wholeSections: true }

const View = ({
  events,
  preferences,
  settings,
  onSettingsChange,
  onStarClick,
  label,
  languageCode,
}: EventsListProps & LangProps<'Events', 'EventsList'>) => {
  const list = events.data ?? none
  const { triggerShareModal, shareOptionsModal } = useShareModal({ label })
  const [day = anyDay] = getSelectedValues(settings.filtering ?? {}, dateFilterId)
  const sections = useMemo(
    () => getDateSections(list, languageCode, day === anyDay ? undefined : day),
    [list, languageCode, day],
  )
  const filter = useMemo(
    () => ({
      filters: getFilters(list, preferences, label),
    }),
    [list, preferences, label],
  )
  const share = useCallback(
    ({ id, title }: EventItem) => triggerShareModal(title, fillPath(sharedPath, { id })),
    [triggerShareModal],
  )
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
