import { getActiveMarkerIcon } from '@/components/organisms/Map/getActiveMarkerIcon'
import { MarkerSize } from '@/components/organisms/Map/MarkerSize'
import type { SupplierItem } from '../types/SupplierMap'

/** The supplier's own picture, in its place on a map. */
export const toMarker = ({ name, latitude, longitude, iconUrl }: SupplierItem) => ({
  title: name,
  coordinates: { latitude, longitude },
  icon: iconUrl ? { url: iconUrl, scaledSize: new MarkerSize(48, 48) } : getActiveMarkerIcon(),
})
