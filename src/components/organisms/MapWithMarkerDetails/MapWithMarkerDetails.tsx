import clsx from 'clsx'
import { useState } from 'react'
import { LocationOffIcon } from '@/components/atoms/Icons/LocationOffIcon'
import { LocationPinIcon } from '@/components/atoms/Icons/LocationPinIcon'
import { WidgetPlaceholder } from '@/components/molecules/WidgetPlaceholder/WidgetPlaceholder'
import type { Label } from '@/helpers/languages/types'
import { CardTile, type CardTileProps } from '../CardTile/CardTile'
import { getZoomLevel } from '../Map/getZoomLevel'
import { Map, type MapProps } from '../Map/Map'
import type { MapMarker } from '../Map/MapMarker'
import styles from './mapWithMarkerDetails.module.css'

/** A place's tile, with the id of its marker. */
type MarkerDetails = CardTileProps & { id: string }

interface MapWithMarkerDetailsProps extends Pick<MapProps, 'center' | 'positionCoordinates'> {
  label: Label<'Ref: Select site on the map' | 'Ref: Geolocation disabled'>
  markers: MapMarker<MarkerDetails>[]
  /** The image of the chosen marker. */
  activeMarkerIcon?: MapMarker['icon']
  /** How many miles the map shows from side to side, with its margins. */
  milesToShowOnMap?: number
  /** Whether anybody knows where the user is: a hint below the map says so, if it is of use there. */
  geolocation?: unknown
  inheritStyle?: string
}

/** In pixels: the column in which the map lies on a wide screen. */
const widestMap = 736

/** A map of places; the chosen one shows its tile below the map. */
export const MapWithMarkerDetails = ({
  label,
  center,
  markers,
  activeMarkerIcon,
  milesToShowOnMap = 4,
  positionCoordinates,
  geolocation,
  inheritStyle,
}: MapWithMarkerDetailsProps) => {
  const [selectedId, setSelectedId] = useState<string>()
  const selected = markers.find(({ id }) => id === selectedId)

  return (
    <>
      <div className={clsx(styles.mapWrapper, inheritStyle)}>
        <Map
          center={selected?.coordinates ?? center}
          zoom={getZoomLevel({
            lat: center.latitude,
            milesToShow: milesToShowOnMap,
            totalPxWidth: Math.min(window.innerWidth, widestMap),
          })}
          markers={markers.map(marker => ({
            ...marker,
            title: marker.data?.title,
            icon: (marker === selected && activeMarkerIcon) || marker.icon,
          }))}
          onMarkerClick={({ id }) => setSelectedId(id)}
          positionCoordinates={positionCoordinates}
        />
      </div>
      {selected ? (
        <div className={styles.tileWrapper}>
          <CardTile {...selected.data} />
        </div>
      ) : (
        geolocation !== undefined && (
          <WidgetPlaceholder
            icon={geolocation ? <LocationPinIcon /> : <LocationOffIcon width={24} />}
            title={label(geolocation ? 'Ref: Select site on the map' : 'Ref: Geolocation disabled')}
          />
        )
      )}
    </>
  )
}
