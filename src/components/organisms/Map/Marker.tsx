import { useEffect, useEffectEvent, useState } from 'react'
import { useSyncedState } from '@/components/hooks/useSyncedState'
import type { MapMarker } from './MapMarker'
import { toLatLng } from './toLatLng'

interface MarkerProps extends Pick<MapMarker, 'coordinates' | 'icon' | 'title'> {
  map: google.maps.Map
  onClick?: () => void
}

/** Stays the same marker while its place or image changes, so that it keeps the focus. */
export const Marker = ({ map, coordinates, icon, title, onClick }: MarkerProps) => {
  // Others are painted into the map, where no key and no screen reader finds them.
  const [marker] = useState(() => new google.maps.Marker({ optimized: false }))
  const [options] = useSyncedState({
    position: toLatLng(coordinates),
    icon,
    title,
    clickable: Boolean(onClick),
  })
  const click = useEffectEvent(() => onClick?.())

  useEffect(() => marker.setOptions(options), [marker, options])
  useEffect(() => {
    const listener = marker.addListener('click', () => click())
    marker.setMap(map)
    return () => {
      listener.remove()
      marker.setMap(null)
    }
  }, [marker, map])

  return null
}
