import type { DraftOrderRequest } from '../../types/DraftOrderRequest'

/** What the price of an order depends on: it tells whether a draft is that of the cart as it is. */
export const getPricedContent = ({
  menuPortionItems,
  pickupSpotId,
  timeSlotId,
  deliveryOptionId,
}: DraftOrderRequest) =>
  JSON.stringify([menuPortionItems, pickupSpotId, timeSlotId, deliveryOptionId])
