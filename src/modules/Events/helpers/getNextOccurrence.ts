import type { EventItem } from '../types/EventItem'
import { getOccurrence } from './getOccurrence'

/** The one that goes on now, or else the next; nothing when all are over. */
export const getNextOccurrence = (event: EventItem) =>
  event.eventDates
    .map(day => getOccurrence(event, day))
    .find(({ end }) => end.getTime() > Date.now())
