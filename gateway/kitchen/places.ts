import { parseLocalDate } from '@/helpers/dates/parseLocalDate'
import type { Menu } from '@/modules/Order/mockResponse/createMenus'
import { getPickupTimes } from '@/modules/Order/mockResponse/getPickupTimes'
import { pickupSpots } from '@/modules/Order/mockResponse/places'
import { Fault } from '../Fault.ts'
import { getNow, type World } from '../world.ts'

const diningRoom = {
  pickupSpotId: 9,
  name: 'Dining room',
  order: 1,
  address: null,
  message: null,
}

/** Where an order of a menu can be had, by the way in which it is. */
export const getPlaces = ({ fulfillmentTypes }: Menu, deliveryOptionId?: number) => {
  const delivery = fulfillmentTypes.find(({ id }) => id === deliveryOptionId)
  if (!delivery) return []
  return delivery.type === 'DineIn' ? [diningRoom] : pickupSpots
}

const toSlot = (pickupSpotId: number, day: string, time: string) => ({
  timeSlotId: pickupSpotId * 10_000 + Number(time.replace(':', '')),
  time: `${day}T${time}:00`,
})

const minute = 60_000

/**
 * After this moment, the kitchens have something ready. It stays the same for four minutes, and is
 * never near: no time runs out while somebody orders.
 */
export const getPickupStart = (world: World) => {
  const latest = getNow(world) + 5 * minute
  const { pickupStart = 0 } = world
  const isNear = pickupStart < latest - 4 * minute
  world.pickupStart = isNear || pickupStart > latest ? latest : pickupStart
  return new Date(world.pickupStart)
}

/** Each place has its own slots. */
export const getTimeSlots = (world: World, pickupSpotId: number, day: string) =>
  getPickupTimes(day, getPickupStart(world))
    .filter(time => !world.kitchen.fullTimes.includes(time))
    .map(time => toSlot(pickupSpotId, day, time))

export interface Pickup {
  pickupSpotId?: string
  timeSlotId: number
  pickupDate: string
}

/** Whether somebody has time then: a minute late is no harm. */
export const isTimeLeft = (world: World, pickupDate: string) => {
  const hasPassed = parseLocalDate(pickupDate, true).getTime() < getNow(world) - 60_000
  return !hasPassed && !world.kitchen.fullTimes.includes(pickupDate.slice(11, 16))
}

/** Place and time belong to each other. Says whether somebody still has time then. */
export const checkPickup = (world: World, { pickupSpotId, timeSlotId, pickupDate }: Pickup) => {
  if (timeSlotId === 0) return true
  const [day = '', time = ''] = pickupDate.slice(0, 16).split('T')
  const slot = toSlot(Number(pickupSpotId), day, time)
  if (slot.timeSlotId !== timeSlotId || slot.time !== pickupDate) {
    throw new Fault(`Place ${pickupSpotId} has no time ${timeSlotId} at ${pickupDate}`)
  }
  return isTimeLeft(world, pickupDate)
}
