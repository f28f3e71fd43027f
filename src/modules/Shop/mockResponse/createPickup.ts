/*
 * Makes up the places and times for picking up an order. The spots of a facility are listed first;
 * the id of one of them is then needed to ask for its slots.
 */
import { facilityIds } from '@/modules/Facilities/mockResponse/facilityIds'
import { getPickupTimes } from '@/modules/Order/mockResponse/getPickupTimes'

interface Place {
  id: string
  name: string
  /** Every how many of the usual times somebody is there. */
  interval: number
}

const counter: Place = { id: 'counter', name: 'At the counter', interval: 1 }

/** Where several places are: the others have one. */
const places: Partial<Record<string, Place[]>> = {
  [facilityIds.messHall]: [counter, { id: 'lockers', name: 'Warm lockers, block B', interval: 2 }],
}

/**
 * A facility without an entry has just the counter.
 */
const getPlaces = (facilityId: string) => places[facilityId] ?? [counter]

export const createPickupSpots = (facilityId: string) => ({
  pickupSpots: getPlaces(facilityId).map(({ id, name }, index) => ({ id, name, order: index + 1 })),
})

export const createPickupSlots = (
  facilityId: string,
  pickupSpotId: string,
  date: string,
  now?: Date,
) => {
  // An id that the facility does not have leads to an empty list, not an error. With an interval
  // of 2, the first, third and fifth times remain.
  const place = getPlaces(facilityId).find(({ id }) => id === pickupSpotId)
  const times = getPickupTimes(date, now)
  return {
    timeSlots: times
      .filter((_, index) => place && index % place.interval === 0)
      .map(time => ({ id: `${pickupSpotId}|${time}`, time: `${date}T${time}:00` })),
  }
}
