import type { EventItem } from '../types/EventItem'
import { getOccurrences } from './getOccurrences'

/** The one that goes on now, or else the next; nothing when all are over. */
export const getNextOccurrence = (event: EventItem) =>
  getOccurrences(event).find(({ end }) => end.getTime() > Date.now())
