import { formatDay } from '@/helpers/dates/formatDay'
import { getMenuDay } from '@/modules/Order/mockResponse/createMenus'
import type { Order } from '@/modules/Order/mockResponse/orders'
import { Fault } from '../../Fault.ts'
import { findMenu } from '../../kitchen/findMenu.ts'
import { checkPickup, getPlaces, getTimeSlots } from '../../kitchen/places.ts'
import { orderLine, priceOrder } from '../../kitchen/priceOrder.ts'
import { reply } from '../../Reply.ts'
import { route } from '../../route.ts'
import type { User } from '../../users.ts'
import { getNow, type World } from '../../world.ts'

interface StoredOrder extends Order {
  siteId: string
  trackingId: string
  deliveryOptionId?: number
  table?: string | null
  /** Online, on the page of the payment service. */
  paidAt?: number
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

/** For so long, an online payment is still checked. */
const checkingTime = 1500

const toAnswer = (
  world: World,
  { siteId, trackingId, deliveryOptionId, table, paidAt, ...order }: StoredOrder,
) => {
  const isChecked = !paidAt || getNow(world) - paidAt > checkingTime
  return isChecked ? order : { ...order, status: 'Payment Processing', isPaid: false }
}

const getToday = (world: World) => formatDay(new Date(getNow(world)))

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
      const day = getMenuDay(body.menuId)
      if (day > getToday(world) && !body.pickupDate.startsWith(day)) {
        throw new Fault(`A menu of ${day} can't be had at ${body.pickupDate}`)
      }
      const places = getPlaces(menu, body.deliveryOptionId)
      const hasPlace = places.some(({ pickupSpotId }) => `${pickupSpotId}` === body.pickupSpotId)
      if (body.pickupSpotId && !hasPlace) throw new Fault(`No place is ${body.pickupSpotId}`)

      const { orders = [] } = user
      const ofCart = orders.filter(({ trackingId }) => trackingId === body.trackingId)
      // The app can't know yet what was paid a moment ago in another window.
      if (ofCart.some(({ isPaid }) => isPaid)) return reply(409, { Message: 'This is paid.' })
      const isOpen = ({ status }: StoredOrder) => status === drafted || status === 'Payment Error'
      if (!ofCart.every(isOpen)) throw new Fault('This cart is ordered')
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
        isOrderable: true,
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
        delivery: 0,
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
    answer: ({ world, user, body }) => {
      const order = user.orders?.find(({ orderId }) => orderId === body.OrderId)
      if (order?.facilityId !== body.FacilityId || order.status !== drafted) return reply(400)
      order.status = world.kitchen.isRefusing ? 'Rejected' : 'Submitted'
      return world.kitchen.isRefusing ? reply(400) : {}
    },
  }),

  route('GET /v1/order/history', {
    api: 'food',
    token: true,
    query: { siteId: String },
    answer: ({ world, user, query }) =>
      getPlacedOrders(user, query.siteId).map(order => toAnswer(world, order)),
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
    answer: ({ world, user, path, query }) => {
      const orders = getPlacedOrders(user, query.siteId)
      const order = orders.find(({ orderNumber }) => orderNumber === path.orderId)
      return order ? toAnswer(world, order) : reply(404)
    },
  }),
]
