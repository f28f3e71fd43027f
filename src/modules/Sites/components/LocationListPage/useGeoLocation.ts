import { useEffect, useState } from 'react'
import type { GeoCoordinates } from '@/modules/Core/types/Site'

const options: PositionOptions = { enableHighAccuracy: true, timeout: 5000, maximumAge: 0 }

/** Where the device is: null when nobody may know it, absent while nobody has asked or answered. */
export const useGeoLocation = (isWanted: boolean) => {
  const [geoLocation, setGeoLocation] = useState<GeoCoordinates | null>()
  useEffect(() => {
    if (!isWanted) return
    navigator.geolocation.getCurrentPosition(
      ({ coords: { longitude, latitude } }) => setGeoLocation({ longitude, latitude }),
      error => {
        console.log('No position', error.message)
        setGeoLocation(null)
      },
      options,
    )
  }, [isWanted])
  return geoLocation
}
