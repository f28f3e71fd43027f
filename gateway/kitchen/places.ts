import { pickupSpots } from '@/modules/Order/mockResponse/places'
import { DeliveryOptionType } from '@/modules/Order/types/DeliveryOptionType'
import type { OrderMenu } from '@/modules/Order/types/OrderMenu'
import type { World } from '../world.ts'

const diningRoom = { pickupSpotId: 9, name: 'Dining room' }

/** Where an order of a menu can be had, by the way in which it is. */
export const getPlaces = ({ fulfillmentTypes }: OrderMenu, deliveryOptionId?: number) => {
  const delivery = fulfillmentTypes.find(({ id }) => id === deliveryOptionId)
  if (!delivery) return []
  return delivery.type === DeliveryOptionType.DineIn ? [diningRoom] : pickupSpots
}

/** Lunch is picked up from half past eleven on, whatever time it is. Each place has its own slots. */
export const getTimeSlots = ({ kitchen }: World, pickupSpotId: number, day: string) =>
  ['11:30', '12:00', '12:15', '12:30', '13:00']
    .map((time, index) => ({ timeSlotId: pickupSpotId * 10 + index, time: `${day}T${time}:00` }))
    .filter(({ time }) => !kitchen.fullTimes.some(full => time.endsWith(`T${full}:00`)))
