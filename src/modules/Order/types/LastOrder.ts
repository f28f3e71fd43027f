import type { OrderCart, OrderCartItem } from './OrderCart'
import type { OrderDraft } from './OrderDraft'

/** The order that was accepted last. */
export interface LastOrder
  extends Pick<
      OrderDraft,
      'orderId' | 'total' | 'tax' | 'delivery' | 'promotionDiscount' | 'promotionName'
    >,
    Pick<OrderCart, 'facilityId' | 'pickupInformation'> {
  subTotal?: number
  /** A `DeliveryOptionType`. */
  deliveryOptionType?: string
  orderItems: (Pick<OrderCartItem, 'name' | 'price' | 'quantity'> & {
    promotionDiscount?: number
  })[]
}
