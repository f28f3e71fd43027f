import { camp } from '@/modules/Core/mockResponse/sites'
import { createPickupSlots, createPickupSpots } from '@/modules/Shop/mockResponse/createPickup'
import { orderDraft, sampleOrders } from '@/modules/Shop/mockResponse/orders'
import { getOffering } from '../kitchen/getOffering.ts'
import { priceShopOrder, shopOrderLine } from '../priceShopOrder.ts'
import { reply } from '../Reply.ts'
import { route } from '../route.ts'
import { siteFacilities } from '../siteFacilities.ts'
import { getNow } from '../world.ts'

type PricedOrder = NonNullable<ReturnType<typeof priceShopOrder>>

interface ShopOrder extends PricedOrder {
  orderId: number
  trackingId: string
  siteId?: string
  facilityName: string
  pickupDate?: string
  pickupSpot?: string
  /** When it was paid, or is to be paid when it is picked up. */
  placedAt?: number
  isRejected?: boolean
}

declare module '../users.ts' {
  interface User {
    /** The latest first, with those that are only priced so far. */
    shopOrders?: ShopOrder[]
  }
}

const toAnswer = ({ orderId, pickupDate, facilityName, ...order }: ShopOrder) => ({
  orderId,
  pickupDate,
  orderItems: order.orderItems.map(({ name, quantity, price }) => ({ name, quantity, price })),
  status: 'Submitted',
  facilityName,
  tax: order.tax,
  delivery: null,
  taxArray: order.taxArray,
  totalAmount: order.total,
})

const processingTime = 1500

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
    answer: ({ world, query }) =>
      createPickupSlots(query.facilityId, query.pickupSpotId, query.date, new Date(getNow(world))),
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
      const known = shopOrders.find(({ trackingId }) => trackingId === body.submissionTrackingId)
      if (known?.placedAt || known?.isRejected) return reply(409)
      const isPlaced = body.isCheckoutCall && body.paymentOnPickup
      const order: ShopOrder = {
        ...priced,
        ...place,
        orderId: known?.orderId ?? 61_300 + shopOrders.length,
        trackingId: body.submissionTrackingId,
        pickupDate: body.pickupDateTime,
        pickupSpot: body.pickupSpot?.name,
        placedAt: isPlaced && !world.kitchen.isRefusing ? getNow(world) : undefined,
        isRejected: isPlaced && world.kitchen.isRefusing,
      }
      user.shopOrders = [order, ...shopOrders.filter(other => other !== known)]
      const { orderId, total, tax, taxArray } = order
      return reply(201, { ...orderDraft, orderId, subtotal: total, total, tax, taxArray })
    },
  }),

  route('GET /v3/orders/submissionstatus', {
    token: true,
    query: { id: String },
    answer: ({ world, user, query }) => {
      const order = user.shopOrders?.find(({ trackingId }) => trackingId === query.id)
      if (!order) return reply(404)
      const isProcessed = order.placedAt && getNow(world) - order.placedAt > processingTime
      const open = order.isRejected ? 'Rejected' : 'Draft'
      const status = isProcessed ? 'Submitted' : open
      return { orderId: order.orderId, id: order.orderId, status }
    },
  }),

  route('GET /v3/orders', {
    token: true,
    query: { siteId: String },
    answer: ({ user, query: { siteId } }) => ({
      orders: [
        ...(user.shopOrders ?? [])
          .filter(order => order.siteId === siteId && order.placedAt)
          .map(toAnswer),
        ...(siteId === camp.id ? sampleOrders : []),
      ],
    }),
  }),
]
