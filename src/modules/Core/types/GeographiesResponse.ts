import type { Geography } from '@/helpers/store/sharedReducer'

export interface GeographiesResponse {
  /** What the back end takes for the user's geography. */
  geolocationCode?: string
  geolocations: Geography[]
}
