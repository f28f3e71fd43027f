import { pickupSpots } from '@/modules/Order/mockResponse/places'
import type { PlacedOrder } from '@/modules/Order/types/PlacedOrder'
import { orderLine, priceOrder } from '../../priceOrder.ts'
import { reply } from '../../Reply.ts'
import { route } from '../../route.ts'
import type { User } from '../../users.ts'
import { getNow, type World } from '../../world.ts'

interface StoredOrder extends PlacedOrder {
  siteId: string
  trackingId: string
  deliveryOptionId?: number
  table?: string
}

declare module '../../users.ts' {
  interface User {
    /** Newest first. What is only priced so far is "Assembled". */
    orders?: StoredOrder[]
  }
}

const drafted = 'Assembled'

const getPlacedOrders = ({ orders = [] }: User, siteId: string) =>
  orders.filter(order => order.siteId === siteId && order.status !== drafted)

/** Lunch is picked up from half past eleven on, whatever time it is. */
const getTimeSlots = (world: World, date: string) => {
  const day = date || new Date(getNow(world)).toISOString().slice(0, 10)
  return ['11:30', '12:00', '12:15', '12:30', '13:00'].map((time, index) => ({
    timeSlotId: index + 1,
    time: `${day}T${time}:00`,
  }))
}

export const routes = [
  route('POST /v1/order/draft', {
    api: 'food',
    token: true,
    query: { siteId: String },
    body: {
      'orderId?': Number,
      facilityId: String,
      menuId: Number,
      pickupDate: String,
      'pickupSpotId?': String,
      'pickupSpotName?': String,
      timeSlotId: Number,
      menuPortionItems: [orderLine],
      instructions: String,
      phoneNumber: String,
      trackingId: String,
      theme: [{ key: String, value: String }],
      'deliveryOptionId?': Number,
      'deliveryOptionType?': String,
      'table?': String,
      'orderType?': String,
    },
    answer: ({ user, query: { siteId }, body }) => {
      const priced = priceOrder(siteId, body.menuId, body.menuPortionItems)
      if (!priced) return reply(400, { Message: 'Something is not on the menu.' })
      const { orders = [] } = user
      const known = orders.find(({ orderId }) => orderId === body.orderId)
      if (known && known.status !== drafted) return reply(409)
      const orderId = known?.orderId ?? 50_000 + orders.length + 1
      const order: StoredOrder = {
        siteId,
        trackingId: body.trackingId,
        orderId,
        orderNumber: String(orderId),
        facilityId: body.facilityId,
        pickupDate: body.pickupDate,
        pickupLocation: body.pickupSpotName ?? '',
        deliveryOptionId: body.deliveryOptionId,
        deliveryOptionType: body.deliveryOptionType ?? '',
        table: body.table,
        status: drafted,
        isPaid: false,
        orderItems: priced.items,
        subTotal: priced.price.subtotal,
        tax: priced.price.tax,
        totalAmount: priced.price.total,
        instructions: body.instructions,
        phoneNumber: body.phoneNumber,
      }
      user.orders = [order, ...orders.filter(other => other !== known)]
      return { orderId, ...priced.price }
    },
  }),

  route('POST /v1/order/submit', {
    api: 'food',
    token: true,
    body: { PaymentOnPickup: Boolean, OrderId: Number, FacilityId: String },
    answer: ({ user, body }) => {
      const order = user.orders?.find(({ orderId }) => orderId === body.OrderId)
      if (order?.facilityId !== body.FacilityId || order.status !== drafted) return reply(400)
      order.status = 'Submitted'
      return {}
    },
  }),

  route('GET /v1/order/history', {
    api: 'food',
    token: true,
    query: { siteId: String },
    answer: ({ user, query }) => getPlacedOrders(user, query.siteId),
  }),

  route('GET /v1/order/pending', {
    api: 'food',
    token: true,
    query: { siteId: String, facilityId: String },
    answer: ({ user, query }) =>
      getPlacedOrders(user, query.siteId)
        .filter(({ facilityId }) => facilityId === query.facilityId)
        .map(order => ({
          outletId: 7,
          pickupTime: order.pickupDate,
          orderNumber: order.orderNumber,
          orderStatus: order.status,
          deliveryOptionId: order.deliveryOptionId,
        })),
  }),

  route('GET /v1/order/pickup-spots', {
    api: 'food',
    token: true,
    query: { siteId: String, menuId: String, deliveryOptionId: String },
    answer: () => ({ pickupSpotsContent: pickupSpots }),
  }),

  route('GET /v1/order/time-slots', {
    api: 'food',
    token: true,
    query: {
      siteId: String,
      menuId: String,
      pickupSpotId: String,
      timeSlotDate: String,
      'deliveryOptionId?': String,
    },
    answer: ({ world, query }) => ({ timeSlotsContent: getTimeSlots(world, query.timeSlotDate) }),
  }),

  route('GET /v1/order/first-time-slot', {
    api: 'food',
    token: true,
    query: { siteId: String, menuId: String, deliveryOptionId: String },
    answer: ({ world }) => ({ pickupSpotId: 1, ...getTimeSlots(world, '')[0] }),
  }),

  route('POST /v1/order/check-in', {
    api: 'food',
    token: true,
    query: { SiteId: String },
    body: { OrderId: Number, DineInDeliveryOptionId: Number, Table: String },
    answer: ({ user, query, body }) => {
      const orders = getPlacedOrders(user, query.SiteId)
      const order = orders.find(({ orderId }) => orderId === body.OrderId)
      if (!order) return reply(400)
      order.table = body.Table
      return reply(204)
    },
  }),

  route('GET /v1/order/:orderId', {
    api: 'food',
    token: true,
    query: { siteId: String },
    answer: ({ user, path, query }) =>
      getPlacedOrders(user, query.siteId).find(({ orderNumber }) => orderNumber === path.orderId) ??
      reply(404),
  }),
]
