/*
 * Answers the module's three requests with status 200. The samples are imported within the
 * answers, not together with this module.
 */
import { createMockResponse } from '@/helpers/fetch/createMockResponse'

const load = () => import('./createStays')

export const mockResponse = {
  getStays: createMockResponse(200, async () => ({ stays: (await load()).createStays() })),
  getStayDetails: createMockResponse(200, async () => (await load()).createStay()),
  postCustomAction: createMockResponse(200, async () => ({})),
}
