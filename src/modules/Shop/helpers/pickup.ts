import type { PickupOption } from '../types/PickupOption'
import type { PickupChoice } from '../types/ShopCart'

const findSlot = (place: PickupOption | undefined, time?: string) =>
  place?.slots.find(slot => slot.time === time)

/** Keeps the time where the place has it, else takes its first one. */
export const choosePlace = (
  places: PickupOption[],
  { time }: PickupChoice,
  id: string,
): PickupChoice => {
  const place = places.find(other => other.id === id)
  if (!place) return { time }
  const slot = findSlot(place, time) ?? place.slots[0]
  return { spot: { id, name: place.name }, time: slot?.time, slotId: slot?.id }
}

/** Keeps the place where it has the time; else another one has to be chosen. */
export const chooseTime = (
  places: PickupOption[],
  { spot }: PickupChoice,
  time: string,
): PickupChoice => {
  const slot = findSlot(
    places.find(({ id }) => id === spot?.id),
    time,
  )
  return slot ? { spot, time, slotId: slot.id } : { time }
}

/**
 * What holds of a choice by what is offered now. Where nothing was chosen yet, the only place is. A
 * time that has gone is not replaced by itself: somebody has counted on it.
 */
export const renewChoice = (
  places: PickupOption[],
  { spot, time }: PickupChoice = {},
): PickupChoice => {
  const only = places.length === 1 ? places[0] : undefined
  if (!spot && !time) return only ? choosePlace(places, {}, only.id) : {}
  const place = spot ? places.find(({ id }) => id === spot.id) : only
  const isOffered = places.some(other => findSlot(other, time))
  if (!place) return isOffered ? { time } : {}
  const slot = findSlot(place, time)
  return { spot: { id: place.id, name: place.name }, time: slot?.time, slotId: slot?.id }
}

/** What fits the rest of the choice comes first, but all can be chosen. */
const sortByFit = <Option extends { fits: boolean }>(options: Option[]) =>
  options.toSorted((a, b) => Number(b.fits) - Number(a.fits))

export const getPlaceOptions = (places: PickupOption[], { time }: PickupChoice) =>
  sortByFit(places.map(place => ({ ...place, fits: !time || findSlot(place, time) !== undefined })))

export const getTimeOptions = (places: PickupOption[], { spot }: PickupChoice) => {
  const times = new Set(places.flatMap(({ slots }) => slots.map(({ time }) => time)))
  const place = places.find(({ id }) => id === spot?.id)
  return sortByFit(
    [...times].sort().map(time => ({ time, fits: !place || findSlot(place, time) !== undefined })),
  )
}
