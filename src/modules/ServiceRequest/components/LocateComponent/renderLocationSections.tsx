/*
 * Builds the sections of the location list, each with a title and a filter that picks its places
 * from those it is given. The filters exclude one another, so a place stands in one section only:
 * the chosen and the preferred place are kept out of the four level sections.
 */
import { AisleIcon } from '@/components/atoms/Icons/AisleIcon'
import { BuildingIcon } from '@/components/atoms/Icons/BuildingIcon'
import { FloorIcon } from '@/components/atoms/Icons/FloorIcon'
import { RoomIcon } from '@/components/atoms/Icons/RoomIcon'
import type { ListPageSection } from '@/components/organisms/TilesList/types'
import type { Label } from '@/helpers/languages/types'
import type { Place } from '../../types/ServiceRequestDraft'

interface LocationSectionsOptions {
  selected?: Place
  preferred?: Place
  label: Label<
    | 'Ref: Selected Location'
    | 'Ref: Preferred Location'
    | 'Ref: Building'
    | 'Ref: Floor'
    | 'Ref: Aisle'
    | 'Ref: Room'
  >
}

const levels = [
  { key: 'Ref: Building', icon: <BuildingIcon /> },
  { key: 'Ref: Floor', icon: <FloorIcon /> },
  { key: 'Ref: Aisle', icon: <AisleIcon /> },
  { key: 'Ref: Room', icon: <RoomIcon /> },
] as const

/** What lies within a room, or has no level, stands with the rooms. */
const getLevel = (place: Place) =>
  Math.min(('level' in place && place.level?.level) || levels.length, levels.length)

/** First the place that was chosen, then the usual one, then all others from the outside in. */
export const renderLocationSections = ({
  selected,
  preferred,
  label,
}: LocationSectionsOptions): ListPageSection<Place>[] => {
  // An id is undefined when there is no such place, and then matches nothing.
  const own = [selected?.id, preferred?.id]
  const isOwn = ({ id }: Place) => own.includes(id)
  // The first call fixes the place, the second filters the list. Without a place the section is
  // empty, which is also how a preferred place that equals the selected one avoids being listed
  // twice.
  const findOwn = (place?: Place) => (places: Place[]) =>
    places.filter(({ id }) => id === place?.id)
  return [
    { title: label('Ref: Selected Location'), filter: findOwn(selected) },
    {
      title: label('Ref: Preferred Location'),
      filter: findOwn(preferred?.id === selected?.id ? undefined : preferred),
    },
    ...levels.map(({ key, icon }, index) => ({
      title: label(key),
      icon,
      // The index starts at 0 but levels at 1, so index 1, the floors, takes level 2. Level 6 is
      // capped to 4 and lands with the rooms.
      filter: (places: Place[]) =>
        places.filter(place => getLevel(place) === index + 1 && !isOwn(place)),
    })),
  ]
}
