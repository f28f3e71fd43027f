interface MapView {
  /** In degrees. */
  lat: number
  milesToShow: number
  totalPxWidth: number
}

/** A pixel at the equator is 97.2713 miles wide when the map shows the whole world. */
const milesPerPixel = 97.2713

/** The closest look at which a map of this width still shows so many miles. */
export const getZoomLevel = ({ lat, milesToShow, totalPxWidth }: MapView) =>
  Math.floor(
    Math.log2((milesPerPixel * Math.cos((lat * Math.PI) / 180) * totalPxWidth) / milesToShow),
  )
