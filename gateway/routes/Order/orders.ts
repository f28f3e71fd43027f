import type { PlacedOrder } from '@/modules/Order/types/PlacedOrder'
import { Fault } from '../../Fault.ts'
import { findMenu } from '../../kitchen/findMenu.ts'
import { getPlaces, getTimeSlots } from '../../kitchen/places.ts'
import { orderLine, priceOrder } from '../../kitchen/priceOrder.ts'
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

const getToday = (world: World) => new Date(getNow(world)).toISOString().slice(0, 10)

interface Pickup {
  pickupSpotId?: string
  timeSlotId: number
  pickupDate: string
}

/** Place and time belong to each other. Says whether there is still room then. */
const checkPickup = (world: World, { pickupSpotId, timeSlotId, pickupDate }: Pickup) => {
  if (timeSlotId === 0) return true
  const place = Number(pickupSpotId)
  const [day = ''] = pickupDate.split('T')
  const emptyKitchen = { ...world, kitchen: { soldOut: [], fullTimes: [] } }
  const isKnown = (slot: { timeSlotId: number; time: string }) =>
    slot.timeSlotId === timeSlotId && slot.time === pickupDate
  if (!getTimeSlots(emptyKitchen, place, day).some(isKnown)) {
    throw new Fault(`Place ${pickupSpotId} has no time ${timeSlotId} at ${pickupDate}`)
  }
  return getTimeSlots(world, place, day).some(isKnown)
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
    answer: ({ world, user, query: { siteId }, body }) => {
      const menu = findMenu(world, siteId, body.menuId)
      if (menu.facilityId !== body.facilityId) throw new Fault('Another restaurant has this menu')
      const places = getPlaces(menu, body.deliveryOptionId)
      const hasPlace = places.some(({ pickupSpotId }) => `${pickupSpotId}` === body.pickupSpotId)
      if (body.pickupSpotId && !hasPlace) throw new Fault(`No place is ${body.pickupSpotId}`)

      const { orders = [] } = user
      const ofCart = orders.filter(({ trackingId }) => trackingId === body.trackingId)
      if (ofCart.some(({ status }) => status !== drafted)) throw new Fault('This cart is ordered')
      const known = ofCart.find(({ orderId }) => orderId === (body.orderId ?? orderId))
      if (body.orderId && !known) throw new Fault(`No draft of this cart is ${body.orderId}`)

      const priced = priceOrder(menu, body.menuPortionItems)
      if (!priced) return reply(400, { Message: 'Something is sold out.' })
      if (!checkPickup(world, body)) return reply(409, { Message: 'Nobody has time then.' })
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
        .filter(order => order.facilityId === query.facilityId && order.status === 'Submitted')
        .map(order => ({
          outletId: 7,
          pickupTime: order.pickupDate,
          orderNumber: order.orderNumber,
          orderStatus: order.status,
          deliveryOptionId: order.deliveryOptionId,
          tableNumber: order.table,
          isCheckedIn: Boolean(order.table),
        })),
  }),

  route('GET /v1/order/pickup-spots', {
    api: 'food',
    token: true,
    query: { siteId: String, menuId: String, deliveryOptionId: String },
    answer: ({ world, query }) => {
      const menu = findMenu(world, query.siteId, Number(query.menuId))
      return { pickupSpotsContent: getPlaces(menu, Number(query.deliveryOptionId)) }
    },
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
    answer: ({ world, query }) => ({
      timeSlotsContent: getTimeSlots(
        world,
        Number(query.pickupSpotId),
        query.timeSlotDate || getToday(world),
      ),
    }),
  }),

  route('GET /v1/order/first-time-slot', {
    api: 'food',
    token: true,
    query: { siteId: String, menuId: String, deliveryOptionId: String },
    answer: ({ world }) => {
      const [first] = getTimeSlots(world, 1, getToday(world))
      return first ? { pickupSpotId: 1, ...first } : reply(204)
    },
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
