import { parse } from 'valibot'
import { formatDay } from '@/helpers/dates/formatDay'
import { createMockResponse } from '@/helpers/fetch/createMockResponse'
import { facilityIds } from '@/modules/Facilities/mockResponse/facilityIds'
import { OfferingAnswer } from '../types/FacilityMenu'
import { OrdersAnswer } from '../types/ShopOrder'
import { SubmissionStatus } from '../types/SubmissionStatus'

const today = () => formatDay(new Date())
const loadPickup = () => import('./createPickup')

/** What a mock-data build answers, whatever is asked. */
export const mockResponse = {
  getOffering: createMockResponse(200, async () => {
    const { createOffering } = await import('./createOffering')
    return parse(OfferingAnswer, createOffering(facilityIds.ponton, today()))
  }),
  getPickupSpots: createMockResponse(200, async () =>
    (await loadPickup()).createPickupSpots(facilityIds.verriere),
  ),
  getPickupSlots: createMockResponse(200, async () =>
    (await loadPickup()).createPickupSlots(facilityIds.verriere, 'counter', today()),
  ),
  postOrderDraft: createMockResponse(201, async () => ({
    orderId: 61_300,
    total: 12.4,
    tax: 1.13,
    delivery: 0,
  })),
  getSubmissionStatus: createMockResponse(200, async () => ({ status: SubmissionStatus.DRAFT })),
  getOrders: createMockResponse(200, async () =>
    parse(OrdersAnswer, { orders: (await import('./orders')).sampleOrders }),
  ),
}
