import type { RequestLocation } from '../types/RequestLocation'

/** Adds those that are not there yet. */
export const addLocations = (held: RequestLocation[], found: RequestLocation[]) => [
  ...new Map([...held, ...found].map(location => [location.id, location])).values(),
]
