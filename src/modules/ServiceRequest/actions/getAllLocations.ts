import { searchLocations } from './searchLocations'

/** All places of a site. Whoever asks while they are on their way gets the same answer. */
export const getAllLocations = ({ siteId }: { siteId: string }) =>
  searchLocations({ siteId, locationtext: '   ', isUserSearch: false })
