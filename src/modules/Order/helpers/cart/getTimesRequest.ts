import { formatDay } from '@/helpers/dates/formatDay'
import type { OrderCart } from '../../types/OrderCart'

/** Asks when the order of a cart can be had at the chosen place. */
export const getTimesRequest = (cart: OrderCart) => ({
  siteId: cart.siteId,
  menuId: cart.menuId,
  deliveryOptionId: cart.selectedFulfillmentType?.id ?? 0,
  pickupSpotId: cart.pickupInformation?.pickupSpotId ?? '',
  timeSlotDate: cart.date === formatDay(new Date()) ? '' : cart.date,
})
