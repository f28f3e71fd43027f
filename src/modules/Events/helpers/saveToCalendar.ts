/*
 * Builds a calendar with a single entry for one occurrence and downloads it as a file named after
 * the event. The times come from the occurrence and the texts from the event, whose public address
 * is both a field and the end of the description.
 */
import { downloadBlob } from '@/helpers/device/downloadBlob'
import type { Label, TextKey } from '@/helpers/languages/types'
import { getPublicUrl } from '@/helpers/links/getPublicUrl'
import { fillPath } from '@/helpers/navigation/fillPath'
import { settings } from '@/helpers/settings/settings'
import { pagePaths } from '../config'
import type { EventItem } from '../types/EventItem'
import type { Occurrence } from './getOccurrences'

/** Hands the user a file that puts one day of an event into the calendar. */
export const saveToCalendar = async (
  event: EventItem,
  { start, end }: Occurrence,
  label: Label<TextKey<'Events', 'EventDetails'>>,
) => {
  // Loaded only when somebody saves a day.
  const { default: createCalendar, ICalEventBusyStatus } = await import('ical-generator')
  const { id, name, description, location, preferences } = event
  const url = getPublicUrl(fillPath(pagePaths.EventDetails, { id }))
  const calendar = createCalendar({ prodId: { company: settings.APP_NAME, product: 'Events' } })
  // The day in the id is the one in UTC: a start at 2027-02-09T23:00Z gives 2027-02-09, even where
  // it is already the 10th.
  calendar.createEvent({
    // Whoever adds a day again changes the entry that is there.
    id: `${id}-${start.toISOString().slice(0, 10)}`,
    start,
    end,
    summary: name,
    location,
    url,
    categories: preferences.map(({ name }) => ({ name })),
    busystatus: ICalEventBusyStatus.BUSY,
    description: `${description}\n${label('See online:', { end: 'whitespace' })}${url}`,
  })
  await downloadBlob(calendar.toString(), `${name}.ics`, 'text/calendar')
}
