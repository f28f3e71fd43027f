/*
 * Defines the filters of the event list: by date, by star and by preference, the last two subject
 * to the brand's configuration. The definitions close over the events they were made from, and
 * their apply functions answer with ids of those events, so they must be made anew when the events
 * or the day change. The date filter also drives the calendar, with sets of days that are looked
 * up for its tiles.
 */
import type { FilterDefinition } from '@/components/organisms/Filters/FilterDefinition'
import { FilterDisplayType } from '@/components/organisms/Filters/FilterDisplayType'
import { FilterPosition } from '@/components/organisms/Filters/FilterPosition'
import { formatDay } from '@/helpers/dates/formatDay'
import { getDayAfter } from '@/helpers/dates/getDayAfter'
import { capitalize } from '@/helpers/languages/capitalize'
import type { Label, TextKey } from '@/helpers/languages/types'
import { eventsConfig } from '../../config/eventsConfig'
import type { EventPreference } from '../../types/EventPreference'
import type { ListedEvent } from '../../types/ListedEvent'

export const dateFilterId = 'filter_date'
/**
 * Shares the value space of day strings, so it must never look like one. useChosenDay also
 * compares it with today as text and relies on its sorting after a digit.
 */
export const anyDay = 'all'

type Events = ListedEvent[]
type FilterLabel = Label<TextKey<'Events', 'EventsList'>>

const getIds = (events: Events) => events.map(({ id }) => id)

/**
 * The options for today and tomorrow have real dates as values, not words. A choice of today
 * therefore means that date, also once it is over; useChosenDay moves it on.
 */
const createDateFilter = (events: Events, today: string, label: FilterLabel): FilterDefinition => {
  // All days on which something takes place. Dates outside this set can't be picked.
  const days = new Set(events.flatMap(({ days }) => days))
  // Days with at least one starred event, for highlighting.
  const starred = new Set(
    events.flatMap(({ days, isUserInterested }) => (isUserInterested ? days : [])),
  )
  return {
    id: dateFilterId,
    name: label('filter label: date', capitalize),
    withTitle: false,
    displayType: FilterDisplayType.CALENDAR,
    options: [
      { value: anyDay, label: label('All dates'), default: true },
      { value: today, label: label('today', capitalize) },
      { value: formatDay(getDayAfter(1)), label: label('tomorrow', capitalize) },
    ],
    // An event passes if any of its days is the chosen one: with the 27th and 28th it is found
    // under both.
    apply: ([day = '']) =>
      getIds(events.filter(({ days }) => day === anyDay || days.includes(day))),
    // The date must have an event and its moment must not lie in the past. Both tests are needed,
    // since the set also holds days gone by.
    tileDisabled: ({ date }) => !days.has(formatDay(date)) || date.getTime() < Date.now(),
    tileClassName: ({ date }) => (starred.has(formatDay(date)) ? 'highlighted' : null),
  }
}

const createInterestFilter = (events: Events, label: FilterLabel): FilterDefinition => ({
  id: 'filter_interest',
  name: label('filter label: interest', capitalize),
  withTitle: false,
  position: FilterPosition.MODAL_ON_MOBILE,
  displayType: FilterDisplayType.EXPANDED,
  options: [
    { value: 'all_events', label: label('All events'), default: true },
    { value: 'interested_only', label: label('My selection') },
  ],
  // Only interested_only narrows the list. Any other choice, or none, lets all events through.
  apply: ([choice]) =>
    getIds(
      events.filter(({ isUserInterested }) => choice !== 'interested_only' || isUserInterested),
    ),
})

const createPreferencesFilter = (
  events: Events,
  preferences: EventPreference[],
): FilterDefinition => ({
  id: 'filter_preferences',
  position: FilterPosition.ALWAYS_IN_MODAL,
  displayType: FilterDisplayType.CHECKBOX_GROUP,
  multiple: true,
  columns: 1,
  options: preferences.map(({ id, name, type }) => ({ value: id, label: name, group: type })),
  // No choice means no restriction. With several chosen, one match is enough: an event tagged only
  // with music passes when music and sport are ticked.
  apply: chosen =>
    getIds(
      events.filter(
        event => !chosen.length || event.preferences.some(({ id }) => chosen.includes(id)),
      ),
    ),
})

export const getFilters = (
  events: Events,
  preferences: EventPreference[],
  today: string,
  label: FilterLabel,
) => {
  // Read on each call. A filter that is switched off is left out of the array rather than hidden.
  const { isInterestEnabled, displayPreferencesFilter } = eventsConfig()
  return [
    createDateFilter(events, today, label),
    ...(isInterestEnabled ? [createInterestFilter(events, label)] : []),
    ...(displayPreferencesFilter ? [createPreferencesFilter(events, preferences)] : []),
  ]
}
