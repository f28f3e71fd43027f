import { formatDay } from '@/helpers/dates/formatDay'
import { facilityIds } from '@/modules/Facilities/mockResponse/facilityIds'
import type { OrderDraft } from '../types/OrderDraft'
import type { PendingOrder } from '../types/PendingOrder'
import type { PlacedOrder } from '../types/PlacedOrder'

const getDay = (days: number) => {
  const date = new Date()
  date.setDate(date.getDate() + days)
  return formatDay(date)
}

const place = (
  orderId: number,
  pickupDate: string,
  status: string,
  items: [name: string, price: number, quantity: number][],
): PlacedOrder => {
  const total = items.reduce((sum, [, price, quantity]) => sum + price * quantity, 0)
  return {
    orderId,
    orderNumber: String(orderId),
    facilityId: facilityIds.ponton,
    pickupDate,
    pickupLocation: 'Counter by the river',
    deliveryOptionType: 'PickupOption',
    status,
    isPaid: false,
    orderItems: items.map(([name, price, quantity]) => ({ name, price, quantity, imageUrl: '' })),
    subTotal: total,
    tax: 0,
    totalAmount: total,
    instructions: '',
    phoneNumber: '+33612345678',
  }
}

/** One for tomorrow, one of yesterday and one of last week. */
export const createPlacedOrders = (): [PlacedOrder, ...PlacedOrder[]] => [
  place(50312, `${getDay(1)}T12:15:00`, 'Submitted', [
    ['Grilled salmon, dill and cucumber', 11.5, 1],
  ]),
  place(50247, `${getDay(-1)}T12:00:00`, 'Completed', [
    ['Roasted tomato soup', 4.2, 1],
    ['Greek salad', 6.8, 2],
  ]),
  place(49871, `${getDay(-7)}T12:30:00`, 'Completed', [['Miso ramen', 9.9, 1]]),
]

export const createPendingOrders = (): PendingOrder[] =>
  createPlacedOrders()
    .slice(0, 2)
    .map(({ orderNumber }, index) => ({
      orderNumber,
      outletId: 7,
      pickupTime: `${getDay(0)}T12:${index * 15 || '00'}:00`,
      orderStatus: 'Submitted',
      deliveryOptionId: 2,
    }))

export const orderDraft: OrderDraft = {
  orderId: 50313,
  subtotal: 11.5,
  tax: 0,
  total: 11.5,
  promotionName: '',
  promotionalDiscountForItems: [],
}
