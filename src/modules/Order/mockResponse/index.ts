/*
 * Holds the sample answers for the calls of the ordering pages, each wrapped by createMockResponse
 * with its status. Most bodies are built inside async functions, so the larger sample data is
 * imported only when a call asks for it. Dates are worked out at each call as well, which keeps
 * menus, orders and time slots current in a page that stays open overnight.
 */
import { formatDay } from '@/helpers/dates/formatDay'
import { createMockResponse } from '@/helpers/fetch/createMockResponse'
import { getPickupTimes } from './getPickupTimes'

/**
 * For calls whose answer has no content that matters: an empty object.
 */
const nothing = async () => ({})
const loadOrders = () => import('./orders')
const loadPlaces = () => import('./places')

const today = () => formatDay(new Date())
/**
 * Slots are numbered by their position among those still ahead, so an id is not tied to a time: at
 * 12:20 slot 1 is 12:30, at 12:35 it is 12:45. From 23:59 on the list is empty, and
 * getFirstAvailableTimeSlot then answers with the pickup spot alone, since spreading undefined
 * adds nothing.
 */
const createTimeSlots = () =>
  getPickupTimes(today()).map((time, index) => ({
    timeSlotId: index + 1,
    time: `${today()}T${time}:00`,
  }))

/** What a mock-data build answers, whatever is asked. */
export const mockResponse = {
  getMenus: createMockResponse(
    200,
    async () => {
      const { createMenus } = await import('./createMenus')
      // The site has to equal a siteId in the list of kitchens, or the answer is an empty list. No
      // getPictureUrl is passed, so the picture addresses stay empty.
      return createMenus('rivage-campus', today())
    },
    2,
  ),
  getAllergens: createMockResponse(200, async () => (await import('./allergenNames')).allergens),
  getMenuDownloadUrl: createMockResponse(200, async () => ({ url: `${location.origin}/` }), 2),
  checkCutOffDate: createMockResponse(200, async () => ({
    forbidenReasons: [],
    isOrderingPossible: true,
  })),
  getPickupLocations: createMockResponse(200, async () => ({
    pickupSpotsContent: (await loadPlaces()).pickupSpots,
  })),
  getPickupTimeSlots: createMockResponse(200, async () => ({
    timeSlotsContent: createTimeSlots(),
  })),
  submitDraftOrder: createMockResponse(200, async () => (await loadOrders()).orderDraft, 3),
  getOrderHistory: createMockResponse(
    200,
    async () => (await loadOrders()).createPlacedOrders(),
    3,
  ),
  getOrderDetails: createMockResponse(
    200,
    async () => (await loadOrders()).createPlacedOrders()[0],
    3,
  ),
  getPendingOrders: createMockResponse(
    200,
    async () => (await loadOrders()).createPendingOrders(),
    3,
  ),
  postOrder: createMockResponse(200, nothing, 3),
  getDiscountTiersStatus: createMockResponse(200, async () => ({ mustSetPricingTier: false })),
  getDiscountTiers: createMockResponse(200, async () => ({
    pricingTiers: (await loadPlaces()).discountTiers,
  })),
  setDiscountTier: createMockResponse(200, nothing, 1),
  getFacilityId: createMockResponse(200, async () => ({ facilityId: 'le-ponton' }), 0.5),
  getSiteId: createMockResponse(200, async () => ({ siteId: 'rivage-campus' }), 0.5),
  checkInAtTable: createMockResponse(204, nothing, 3),
  getFirstAvailableTimeSlot: createMockResponse(
    200,
    async () => ({ pickupSpotId: 1, ...createTimeSlots()[0] }),
    3,
  ),
}
