/*
 * Gives fixed answers for the shop's requests, with sample data that is imported when a request
 * needs it. The draft and the submission status use the same order id, so that one can follow the
 * other.
 */
import { formatDay } from '@/helpers/dates/formatDay'
import { createMockResponse } from '@/helpers/fetch/createMockResponse'
import { facilityIds } from '@/modules/Facilities/mockResponse/facilityIds'

/**
 * A function, so that the day is right for each answer even if the app stays open past midnight.
 */
const today = () => formatDay(new Date())
/**
 * Imported on demand, so the samples are not loaded along with this module.
 */
const loadOrders = () => import('./orders')
const loadPickup = () => import('./createPickup')

/** What a mock-data build answers, whatever is asked. */
export const mockResponse = {
  getOffering: createMockResponse(200, async () => {
    const { createOffering } = await import('./createOffering')
    return createOffering(facilityIds.messHall, today())
  }),
  getPickupSpots: createMockResponse(200, async () =>
    (await loadPickup()).createPickupSpots(facilityIds.kiosk),
  ),
  getPickupSlots: createMockResponse(200, async () =>
    (await loadPickup()).createPickupSlots(facilityIds.kiosk, 'counter', today()),
  ),
  postOrderDraft: createMockResponse(201, async () => (await loadOrders()).orderDraft),
  getSubmissionStatus: createMockResponse(200, async () => ({
    orderId: 61_300,
    id: 61_300,
    status: 'Draft',
  })),
  getOrders: createMockResponse(200, async () => ({ orders: (await loadOrders()).sampleOrders })),
}
