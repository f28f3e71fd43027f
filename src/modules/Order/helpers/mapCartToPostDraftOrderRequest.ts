/*
 * Builds the request for a draft order from the cart and from the few values that the caller adds.
 * Most fields are copied under the names that the request uses; the pickup date is the one that
 * has to be worked out.
 */
import { formatDay } from '@/helpers/dates/formatDay'
import type { DraftOrderRequest } from '../types/DraftOrderRequest'
import type { OrderCart } from '../types/OrderCart'
import { getPickupTime } from './cart/getPickupTime'

type DraftOptions = Pick<DraftOrderRequest, 'theme' | 'orderId' | 'table' | 'orderType'>

/** Without a time, it is now; but an order for another day is never one for today. */
const getPickupDate = ({ date, pickupInformation }: OrderCart) => {
  const pickupTime = getPickupTime(pickupInformation)
  // A time that was picked goes before the date of the cart.
  if (pickupTime) return pickupTime
  const now = new Date()
  // The cart's date has to be written as formatDay writes it, or an order for today would get
  // midnight. Today gives the present moment in UTC; another day gives its midnight without a time
  // zone.
  return date === formatDay(now) ? now.toISOString() : `${date}T00:00:00`
}

export const mapCartToPostDraftOrderRequest = (
  cart: OrderCart,
  options: DraftOptions,
): DraftOrderRequest => {
  // A cart without pickup information still gives a request: its pickup fields stay undefined and
  // the time slot becomes 0.
  const { pickupInformation = {}, selectedFulfillmentType } = cart
  return {
    ...options,
    siteId: cart.siteId,
    facilityId: cart.facilityId,
    menuId: cart.menuId,
    pickupDate: getPickupDate(cart),
    pickupSpotId: pickupInformation.pickupSpotId,
    pickupSpotName: pickupInformation.pickupSpotName,
    timeSlotId: Number(pickupInformation.pickupTimeSlotId ?? 0),
    menuPortionItems: cart.menuPortionItems.map(
      ({ id, menuItemId, foodItemId, quantity, uomId, modifiers, name }) => ({
        cartmenuItemId: id,
        menuItemId,
        foodItemId,
        quantity,
        uomId,
        modifiers,
        name,
      }),
    ),
    instructions: pickupInformation.pickupInstructions,
    phoneNumber: pickupInformation.pickupPhoneNumber,
    trackingId: cart.submissionTrackingId,
    deliveryOptionId: selectedFulfillmentType?.id,
    deliveryOptionType: selectedFulfillmentType?.type,
  }
}
