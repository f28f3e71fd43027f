/*
 * Builds the valibot schema of an order's summary from field schemas of the draft, the cart and
 * its lines, and derives the type from it. A changed rule for one of those fields thus applies
 * here, too.
 */
import { type InferOutput, number, object, string } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { maybe } from '@/helpers/answers/maybe'
import { OrderCart, OrderCartItem } from './OrderCart'
import { OrderDraft } from './OrderDraft'

const { orderId, total, tax, delivery, promotionDiscount, promotionName } = OrderDraft.entries
/**
 * `siteId` and `date` are wrapped in `maybe` below, so a summary can do without them.
 */
const { siteId, currency, facilityId, date, pickupInformation } = OrderCart.entries
const { name, portion, portionSize, price, quantity } = OrderCartItem.entries

/** What is told of an order. */
export const LastOrder = object({
  orderId,
  total,
  subTotal: maybe(number()),
  tax,
  delivery,
  promotionDiscount,
  promotionName,
  siteId: maybe(siteId),
  currency,
  facilityId,
  date: maybe(date),
  pickupInformation,
  /** A `DeliveryOptionType`. */
  deliveryOptionType: maybe(string()),
  orderItems: listOf(
    object({
      name,
      portion,
      portionSize,
      price,
      quantity,
      promotionDiscount: maybe(number()),
    }),
  ),
})
export type LastOrder = InferOutput<typeof LastOrder>
