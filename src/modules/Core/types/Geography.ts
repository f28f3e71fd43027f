export interface Geography {
  name: string
  code: string
  /** The region of the back end that serves the geography. */
  regionCode: string
}

export interface GeographiesResponse {
  /** What the back end takes for the user's geography. */
  geolocationCode?: string
  geolocations: Geography[]
}
