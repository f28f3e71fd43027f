/*
 * Takes an order from the cart to the kitchen and reports on it afterwards. Drafting checks and
 * prices the cart and stores it as "Assembled"; submitting turns that draft into "Submitted", or
 * "Rejected" if the kitchen refuses. History, pending, check-in and the single order work only on
 * orders past the draft. All of them share user.orders, where trackingId ties an order to its
 * cart.
 */
import { formatDay } from '@/helpers/dates/formatDay'
import { getMenuDay } from '@/modules/Order/mockResponse/createMenus'
import type { Order } from '@/modules/Order/mockResponse/orders'
import { Fault } from '../../Fault.ts'
import { findMenu } from '../../kitchen/findMenu.ts'
import { getDishPicture } from '../../kitchen/getDishPicture.ts'
import { checkPickup, getPlaces, getTimeSlots, type Pickup } from '../../kitchen/places.ts'
import { type Line, orderLine, priceOrder } from '../../kitchen/priceOrder.ts'
import {
  findUntold,
  isChecked,
  isDraft,
  type OrderState,
  takesDraft,
  tellStatus,
} from '../../orderStatus.ts'
import { reply } from '../../Reply.ts'
import { route } from '../../route.ts'
import type { User } from '../../users.ts'
import { getNow, type World } from '../../world.ts'

/**
 * The fields declared here are for the routes. toAnswer takes each of them out by name, so a new
 * one has to be added there too, or it reaches the client with the rest.
 */
interface StoredOrder extends Order, OrderState {
  siteId: string
  deliveryOptionId?: number
  table?: string | null
  /** What was drafted; orders of the past have none. */
  request?: Pickup & { menuId: number; menuPortionItems: Line[] }
}

declare module '../../users.ts' {
  interface User {
    /** Newest first. What is only priced so far is "Assembled". */
    orders?: StoredOrder[]
  }
}

/**
 * Leaves out drafts, so a cart that is only priced doesn't show up as an order. The list is new
 * but holds the stored orders themselves, which check-in needs in order to change one.
 */
const getPlacedOrders = ({ orders = [] }: User, siteId: string) =>
  orders.filter(order => order.siteId === siteId && !isDraft(order))

/**
 * Turns a stored order into what the client gets: the fields for internal use are peeled off in
 * two steps, and the items gain the addresses of their pictures.
 */
const toAnswer = (world: World, order: StoredOrder, url: URL) => {
  const { siteId, trackingId, deliveryOptionId, table, request, ...rest } = order
  const { placedAt, confirmedAt, isOpened, isTold, ...answer } = rest
  const status = tellStatus(world, order)
  const orderItems = order.orderItems.map(item => ({
    ...item,
    imageUrl: getDishPicture(item.name, url),
  }))
  // The spread comes first, so that the new items, status and isPaid replace the stored ones. A
  // paid order is shown as paid only once isChecked holds as well.
  return { ...answer, orderItems, status, isPaid: order.isPaid && isChecked(world, order) }
}

/** Whether a drafted order can still be had. */
export const isOffered = (world: World, { siteId, request }: StoredOrder) =>
  !request ||
  (checkPickup(world, request) &&
    priceOrder(findMenu(world, siteId, request.menuId), request.menuPortionItems) !== undefined)

/**
 * Takes the day from the world's clock, so that it agrees with the other times here that come from
 * getNow.
 */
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
      // Days are compared as text, which needs a form that sorts by date. A menu of a coming day
      // can be had on that day alone: if today is 2030-05-08 and the menu is for 2030-05-09, a
      // pickup at 2030-05-09T12:00 passes and one at 2030-05-10T12:00 throws. Menus of today or
      // earlier skip this check.
      if (day > getToday(world) && !body.pickupDate.startsWith(day)) {
        throw new Fault(`A menu of ${day} can't be had at ${body.pickupDate}`)
      }
      const places = getPlaces(menu, body.deliveryOptionId)
      // The body carries the id as text, so each place's id is turned into text before comparing.
      // A draft without a pickup spot is allowed.
      const hasPlace = places.some(({ pickupSpotId }) => `${pickupSpotId}` === body.pickupSpotId)
      if (body.pickupSpotId && !hasPlace) throw new Fault(`No place is ${body.pickupSpotId}`)

      const { orders = [] } = user
      // All orders of this cart count, not just its drafts. For a new cart the list is empty, and
      // every is then true.
      const ofCart = orders.filter(({ trackingId }) => trackingId === body.trackingId)
      // The app can't know yet what has happened a moment ago.
      if (!ofCart.every(order => takesDraft(world, order))) {
        return reply(409, { Message: 'This order takes no changes.' })
      }
      // The orderId after ?? is the one of the order being looked at. Without an id in the body,
      // the first order of the cart matches, which is the newest, so pricing a cart again updates
      // its order instead of adding another.
      const known = ofCart.find(({ orderId }) => orderId === (body.orderId ?? orderId))
      if (body.orderId && !known) throw new Fault(`No draft of this cart is ${body.orderId}`)

      // Price and pickup are checked before anything is stored, so a refused draft leaves the
      // previous one as it was.
      const priced = priceOrder(menu, body.menuPortionItems)
      if (!priced) return reply(400, { Message: 'Something is sold out.' })
      if (!checkPickup(world, body)) return reply(409, { Message: 'Nobody has time then.' })
      // A known order keeps its id. A new one is numbered by the length of the list: after two
      // orders it gets 50003. The list never shrinks here, so the numbers given out keep rising.
      const orderId = known?.orderId ?? 50_000 + orders.length + 1
      // Built anew each time, so only the id survives from an earlier draft. The body is kept as
      // request, from which isOffered can later check pickup and price again.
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
        status: 'Assembled',
        isPaid: false,
        orderItems: priced.items,
        subTotal: priced.price.subtotal,
        tax: priced.price.tax,
        delivery: 0,
        totalAmount: priced.price.total,
        instructions: body.instructions,
        phoneNumber: body.phoneNumber,
        request: body,
      }
      // Puts the order in front to keep the newest first. The earlier version is removed by
      // reference; if there was none, the filter drops nothing.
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
      // For an unknown id the left side is undefined and differs from the FacilityId, so isDraft
      // is reached only with an order. An order that was already submitted is no draft any more
      // and gets 400 instead of being placed twice.
      if (order?.facilityId !== body.FacilityId || !isDraft(order)) return reply(400)
      // Has to run before the status changes, since a fault must leave the order a draft.
      const fault = findUntold(world, user.orders ?? [], order)
      if (fault) throw new Fault(fault)
      // A refused order is kept as "Rejected" with its time, although the client gets 400, and so
      // it appears in the history.
      order.status = world.kitchen.isRefusing ? 'Rejected' : 'Submitted'
      order.placedAt = getNow(world)
      return world.kitchen.isRefusing ? reply(400) : {}
    },
  }),

  route('GET /v1/order/history', {
    api: 'food',
    token: true,
    query: { siteId: String },
    answer: ({ world, user, query, url }) =>
      getPlacedOrders(user, query.siteId).map(order => toAnswer(world, order, url)),
  }),

  route('GET /v1/order/pending', {
    api: 'food',
    token: true,
    query: { siteId: String, facilityId: String },
    // Goes by the stored status, while the history asks tellStatus. An order with a table counts
    // as checked in, whether the table came with the draft or with the check-in.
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
    // The query brings text, while the lookups take numbers, as the body of a draft has them.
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
    // An empty timeSlotDate means today, which is why this uses || and not ??: the latter would
    // pass the empty text on.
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
      // The slots are those of spot 1, so the answer has to name the same spot. If no slot is left
      // today, first is undefined and the answer is 204.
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
      // Writes to the stored order itself, so the pending list shows the table from now on. A
      // second check-in replaces the table.
      order.table = body.Table
      return reply(204)
    },
  }),

  route('GET /v1/order/:orderId', {
    api: 'food',
    token: true,
    query: { siteId: String },
    answer: ({ world, user, path, query, url }) => {
      const orders = getPlacedOrders(user, query.siteId)
      // The id in the path is text and is compared with orderNumber, which drafting makes from the
      // orderId: "50003" finds order 50003. A draft or an order of another site gets 404.
      const order = orders.find(({ orderNumber }) => orderNumber === path.orderId)
      return order ? toAnswer(world, order, url) : reply(404)
    },
  }),
]
