/*
 * Runs the shop from the menu to the list of orders: it offers dishes, pickup spots and time
 * slots, prices and places orders, and tells their status. The drafts route is the one that
 * writes: it puts orders into `user.shopOrders`, where the status and list routes find them. A
 * client repeats its tracking id to replace its draft, and sets `isCheckoutCall` to check out. An
 * order that is not paid on pickup is stored as a draft even then.
 */
import { camp } from '@/modules/Core/mockResponse/sites'
import { createPickupSlots, createPickupSpots } from '@/modules/Shop/mockResponse/createPickup'
import { orderDraft, sampleOrders } from '@/modules/Shop/mockResponse/orders'
import { Fault } from '../Fault.ts'
import { getOffering } from '../kitchen/getOffering.ts'
import { getPickupStart, isTimeLeft } from '../kitchen/places.ts'
import { findUntold, isDraft, type OrderState, takesDraft, tellStatus } from '../orderStatus.ts'
import { type Line, priceShopOrder, shopOrderLine } from '../priceShopOrder.ts'
import { reply } from '../Reply.ts'
import { route } from '../route.ts'
import { siteFacilities } from '../siteFacilities.ts'
import { getNow, type World } from '../world.ts'

type PricedOrder = NonNullable<ReturnType<typeof priceShopOrder>>

/**
 * A priced order with its state, and where and when it is picked up. `request` keeps the body as
 * it came, so that `isOffered` can price the same lines again later.
 */
interface ShopOrder extends PricedOrder, OrderState {
  siteId?: string
  facilityName: string
  pickupDate?: string
  pickupSpot?: string
  /** What was drafted. */
  request: Request
}

interface Request {
  facilityId: string
  menuId: string
  orderList: Line[]
  pickupDateTime?: string
}

declare module '../users.ts' {
  interface User {
    /** The latest first, with those that are only priced so far. */
    shopOrders?: ShopOrder[]
  }
}

/**
 * The status is worked out by `tellStatus` at each call, not copied from `order.status`.
 */
const toAnswer = (world: World, order: ShopOrder) => ({
  orderId: order.orderId,
  pickupDate: order.pickupDate,
  orderItems: order.orderItems.map(({ name, quantity, price }) => ({ name, quantity, price })),
  status: tellStatus(world, order),
  facilityName: order.facilityName,
  tax: order.tax,
  delivery: null,
  taxArray: order.taxArray,
  totalAmount: order.total,
})

/** Whether a drafted order can still be had. */
export const isOffered = (world: World, { request }: ShopOrder) =>
  isTimeLeft(world, request.pickupDateTime ?? '') &&
  priceShopOrder(world, request.facilityId, request.menuId, request.orderList) !== undefined

/** For so long, an order that is paid later is still a draft. */
const processingTime = 1500

/**
 * Searches the facilities of all sites, as a draft names its facility but no site; an unknown id
 * gives undefined. The result is spread into the order, so its keys must stay those of
 * `ShopOrder`.
 */
const findPlace = (facilityId: string) => {
  for (const [siteId, facilities] of siteFacilities) {
    const facility = facilities.find(({ id }) => id === facilityId)
    if (facility) return { siteId, facilityName: facility.title }
  }
}

export const routes = [
  route('GET /v3/facilities/:facilityId/menu', {
    token: true,
    query: { menuDate: String },
    answer: ({ world, path, query, url }) =>
      getOffering(
        world,
        path.facilityId,
        query.menuDate,
        name => `${url.origin}/pictures/${name}.svg`,
      ),
  }),

  route('GET /v3/orders/pickupspots', {
    token: true,
    query: { facilityId: String, pickupSpotReferenceId: String },
    answer: ({ query }) => createPickupSpots(query.facilityId),
  }),

  route('GET /v3/orders/timeslots', {
    token: true,
    query: { facilityId: String, menuId: String, pickupSpotId: String, date: String },
    answer: ({ world, query: { facilityId, pickupSpotId, date } }) => {
      const start = getPickupStart(world)
      const { timeSlots } = createPickupSlots(facilityId, pickupSpotId, date, start)
      // Drops the slots without time left. The checkout tests the time again, because a slot can
      // run out between the two calls.
      return { timeSlots: timeSlots.filter(({ time }) => isTimeLeft(world, time)) }
    },
  }),

  route('POST /v3/orders/drafts', {
    token: true,
    body: {
      contact: {
        'contactId?': String,
        'phoneNumber?': String,
        'firstName?': String,
        'lastName?': String,
        'email?': String,
      },
      menuId: String,
      facilityId: String,
      isCheckoutCall: Boolean,
      'pickupSpot?': { id: String, name: String },
      'timeslotId?': String,
      'pickupDateTime?': String,
      paymentOnPickup: Boolean,
      submissionTrackingId: String,
      orderList: [shopOrderLine],
      'orderId?': Number,
    },
    answer: ({ world, user, body }) => {
      const priced = priceShopOrder(world, body.facilityId, body.menuId, body.orderList)
      const place = findPlace(body.facilityId)
      if (!priced || !place) return reply(400, { Message: 'Something is not on the menu.' })
      if (body.isCheckoutCall && !body.timeslotId) return reply(400, { Message: 'When?' })
      const { shopOrders = [] } = user
      // The tracking id tells whether this call goes on with an earlier order. Such an order is
      // replaced as a whole, keeps its number and moves to the front, but gets a 409 once
      // `takesDraft` no longer allows it.
      const known = shopOrders.find(({ trackingId }) => trackingId === body.submissionTrackingId)
      if (known && !takesDraft(world, known)) return reply(409)
      if (body.isCheckoutCall && !isTimeLeft(world, body.pickupDateTime ?? '')) {
        return reply(409, { Message: 'Nobody has time then.' })
      }
      const others = shopOrders.filter(other => other !== known)
      // Just a checkout with payment on pickup places the order at once. If the kitchen refuses
      // it, the order is still stored, as "Rejected" and without `placedAt`.
      const isPlaced = body.isCheckoutCall && body.paymentOnPickup
      const isRefused = isPlaced && world.kitchen.isRefusing
      const placedStatus = isRefused ? 'Rejected' : 'Submitted'
      // New numbers count up for each user: with two orders in the list, the next one is 61302.
      // Replacing a draft leaves the length as it is, so no number is given twice by this.
      const order: ShopOrder = {
        ...priced,
        ...place,
        orderId: known?.orderId ?? 61_300 + shopOrders.length,
        trackingId: body.submissionTrackingId,
        pickupDate: body.pickupDateTime,
        pickupSpot: body.pickupSpot?.name,
        status: isPlaced ? placedStatus : 'Draft',
        isPaid: false,
        placedAt: isPlaced && !isRefused ? getNow(world) : undefined,
        request: body,
      }
      // Comes before the order is stored, so that a fault leaves the user's orders as they were.
      const fault = isPlaced && findUntold(world, others, order)
      if (fault) throw new Fault(fault)
      user.shopOrders = [order, ...others]
      const { orderId, total, tax, taxArray } = order
      // The computed amounts follow `orderDraft`, so they replace those of the sample.
      return reply(201, { ...orderDraft, orderId, subtotal: total, total, tax, taxArray })
    },
  }),

  route('GET /v3/orders/submissionstatus', {
    token: true,
    query: { id: String },
    answer: ({ world, user, query }) => {
      const order = user.shopOrders?.find(({ trackingId }) => trackingId === query.id)
      if (!order) return reply(404)
      // Without `placedAt` the age is counted from 0 and lies far beyond `processingTime`, so a
      // rejected order tells its status at once. One that was placed on pickup says "Draft" up to
      // an age of 1500 ms and its real status from 1501 ms on.
      const age = getNow(world) - (order.placedAt ?? 0)
      const isProcessed = order.isPaid || age > processingTime
      const status = isProcessed ? tellStatus(world, order) : 'Draft'
      return { orderId: order.orderId, id: order.orderId, status }
    },
  }),

  route('GET /v3/orders', {
    token: true,
    query: { siteId: String },
    // Drafts are left out, though they are in `user.shopOrders`. The samples belong to the camp
    // and follow the user's own orders.
    answer: ({ world, user, query: { siteId } }) => ({
      orders: [
        ...(user.shopOrders ?? [])
          .filter(order => order.siteId === siteId && !isDraft(order))
          .map(order => toAnswer(world, order)),
        ...(siteId === camp.id ? sampleOrders : []),
      ],
    }),
  }),
]
