import { facilityIds } from '@/modules/Facilities/mockResponse/facilityIds'

interface Place {
  id: string
  name: string
  order: number
  times: string[]
}

const counter: Place = {
  id: 'counter',
  name: 'At the counter',
  order: 1,
  times: ['11:30', '12:00', '12:30', '13:00'],
}

/** Where several places are: the others have one. */
const places: Partial<Record<string, Place[]>> = {
  [facilityIds.ponton]: [
    counter,
    {
      id: 'lockers',
      name: 'Warm lockers, building B',
      order: 2,
      times: ['12:15', '12:30', '13:15'],
    },
  ],
}

const getPlaces = (facilityId: string) => places[facilityId] ?? [counter]

export const createPickupSpots = (facilityId: string) => ({
  pickupSpots: getPlaces(facilityId).map(({ id, name, order }) => ({ id, name, order })),
})

export const createPickupSlots = (facilityId: string, pickupSpotId: string, date: string) => {
  const times = getPlaces(facilityId).find(({ id }) => id === pickupSpotId)?.times ?? []
  return {
    timeSlots: times.map(time => ({
      id: `${pickupSpotId}|${time}`,
      time: `${date}T${time}:00`,
    })),
  }
}
