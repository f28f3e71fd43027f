import type { DraftOrderRequest } from '../types/DraftOrderRequest'
import type { OrderCart } from '../types/OrderCart'

interface DraftOptions
  extends Pick<DraftOrderRequest, 'theme' | 'orderId' | 'table' | 'orderType'> {
  /** That of the chosen time; without one it is now. */
  pickupDate?: string
}

export const mapCartToPostDraftOrderRequest = (
  cart: OrderCart,
  { pickupDate = new Date().toISOString(), ...options }: DraftOptions,
): DraftOrderRequest => {
  const { pickupInformation = {}, selectedFulfillmentType } = cart
  return {
    ...options,
    siteId: cart.siteId,
    facilityId: cart.facilityId,
    menuId: cart.menuId,
    pickupDate,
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
