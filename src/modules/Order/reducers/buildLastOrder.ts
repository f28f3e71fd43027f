/*
 * Combines the amounts of the draft with the items and pickup details of the cart into one record,
 * which adoptSubmission stores as an order's summary.
 */
import type { LastOrder } from '../types/LastOrder'
import type { OrderCart } from '../types/OrderCart'
import type { OrderDraft } from '../types/OrderDraft'

/** What is told of an order after its cart has gone. */
export const buildLastOrder = (draft: OrderDraft, cart: OrderCart): LastOrder => {
  const { orderId, total, subtotal, tax, delivery, promotionDiscount, promotionName } = draft
  const discounts = draft.promotionalDiscountForItems
  return {
    orderId,
    siteId: cart.siteId,
    currency: cart.currency,
    facilityId: cart.facilityId,
    date: cart.date,
    pickupInformation: cart.pickupInformation,
    deliveryOptionType: cart.selectedFulfillmentType?.type,
    orderItems: cart.menuPortionItems.map(
      ({ name, portion, portionSize, price, quantity, foodItemId }) => {
        // Matched by foodItemId, and the first match counts. The discount is per piece: 0.5 on a
        // quantity of 3 gives 1.5. No match, or a discount of 0, leaves the field undefined.
        const discount = discounts.find(item => item.foodItemId === foodItemId)?.discount
        return {
          name,
          portion,
          portionSize,
          price,
          quantity,
          promotionDiscount: discount ? discount * quantity : undefined,
        }
      },
    ),
    total,
    subTotal: subtotal,
    tax,
    delivery,
    promotionDiscount,
    promotionName,
  }
}
