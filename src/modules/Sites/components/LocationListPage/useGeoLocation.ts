import { useEffect, useState } from 'react'
import type { GeoCoordinates } from '@/modules/Core/types/Site'

const options: PositionOptions = { enableHighAccuracy: true, timeout: 5000, maximumAge: 0 }

/** Where the device is; nothing until that is known, and where nobody may know it. */
export const useGeoLocation = (isWanted: boolean) => {
  const [geoLocation, setGeoLocation] = useState<GeoCoordinates>()
  useEffect(() => {
    if (!isWanted) return
    navigator.geolocation.getCurrentPosition(
      ({ coords: { longitude, latitude } }) => setGeoLocation({ longitude, latitude }),
      error => console.log('No position', error.message),
      options,
    )
  }, [isWanted])
  return geoLocation
}
