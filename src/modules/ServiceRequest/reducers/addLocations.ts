import type { RequestLocation } from '../types/RequestLocation'

const { compare } = new Intl.Collator(undefined, { numeric: true })
const getLevel = ({ level }: RequestLocation) => level?.level ?? Number.POSITIVE_INFINITY

/** From the buildings down to the rooms, and by name within each level. */
export const sortLocations = (locations: RequestLocation[]) =>
  [...locations].sort((a, b) => getLevel(a) - getLevel(b) || compare(a.name, b.name))

/** Adds those that are not there yet. */
export const addLocations = (held: RequestLocation[], found: RequestLocation[]) =>
  sortLocations([...new Map([...found, ...held].map(place => [place.id, place])).values()])
