/*
 * Makes the sample orders: those already placed, those waiting for pickup and the draft of a new
 * one. Placed and pending orders are functions, because their dates are counted from the current
 * day at each call, while the draft has no date and is a constant. The order numbers tie them
 * together: both pending orders also occur among the placed ones.
 */
import { formatDay } from '@/helpers/dates/formatDay'
import { getDayAfter } from '@/helpers/dates/getDayAfter'
import { facilityIds } from '@/modules/Facilities/mockResponse/facilityIds'

/**
 * Days from today: 0 is today, and negative numbers go back.
 */
const getDay = (days: number) => formatDay(getDayAfter(days))

const place = (
  orderId: number,
  pickupDate: string,
  status: string,
  items: [name: string, price: number, quantity: number][],
) => {
  // Order 50247 comes to 4.2 + 2 × 6.8 = 17.8. Tax and delivery are 0, so this is both the
  // subtotal and the total.
  const total = items.reduce((sum, [, price, quantity]) => sum + price * quantity, 0)
  return {
    orderId,
    orderNumber: String(orderId),
    facilityId: facilityIds.ponton as string,
    isOrderable: true,
    pickupDate,
    pickupLocation: 'Counter by the river',
    deliveryOptionType: 'PickupOption',
    status,
    isPaid: false,
    orderItems: items.map(([name, price, quantity], index) => ({
      id: orderId * 10 + index,
      name,
      description: '',
      imageUrl: '',
      price,
      quantity,
    })),
    subTotal: total,
    tax: 0,
    delivery: 0,
    totalAmount: total,
    instructions: '',
    phoneNumber: '+33612345678',
  }
}

export type Order = ReturnType<typeof place>

/** One for tomorrow, one of yesterday and one of last week. */
export const createPlacedOrders = (): [Order, ...Order[]] => [
  place(50312, `${getDay(1)}T12:15:00`, 'Submitted', [
    ['Grilled salmon, dill and cucumber', 11.5, 1],
  ]),
  place(50247, `${getDay(-1)}T12:00:00`, 'Completed', [
    ['Roasted tomato soup', 4.2, 1],
    ['Greek salad', 6.8, 2],
  ]),
  place(49871, `${getDay(-7)}T12:30:00`, 'Completed', [['Miso ramen', 9.9, 1]]),
]

/**
 * The first is due at 12:00 and not checked in, the second at 12:15 and checked in at table 12.
 * The fallback '00' is needed because 0 × 15 would otherwise be written as "12:0:00".
 */
export const createPendingOrders = () =>
  ['50312', '50247'].map((orderNumber, index) => ({
    outletId: 7,
    pickupTime: `${getDay(0)}T12:${index * 15 || '00'}:00`,
    orderNumber,
    orderStatus: 'Submitted',
    deliveryOptionId: 2,
    isCheckedIn: index > 0,
    tableNumber: index > 0 ? '12' : null,
  }))

/**
 * The number follows the newest placed order. The list of item discounts is empty but has to be
 * there, as buildLastOrder searches it.
 */
export const orderDraft = {
  orderId: 50313,
  subtotal: 11.5,
  tax: 0,
  total: 11.5,
  discount: 0,
  gst: 0,
  rewardPoints: 0,
  delivery: null,
  taxArray: null,
  promotionDiscount: 0,
  promotionName: '',
  promotionalDiscountForItems: [],
}
