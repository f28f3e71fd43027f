/*
 * Gives the calls of the slice mock answers, with the statuses and field names that their success
 * handlers read.
 */
import { createMockResponse } from '@/helpers/fetch/createMockResponse'

/**
 * Imported when one of the functions below runs, not together with this module.
 */
const lists = () => import('./lists')

export const mockResponse = {
  feedback: createMockResponse(202, async () => undefined),
  getFeedbackTypes: createMockResponse(200, async () => ({
    feedbackTypes: (await lists()).feedbackTypes,
  })),
  getServiceTypes: createMockResponse(200, async () => ({
    serviceRequestTypes: (await lists()).serviceTypes,
  })),
  getAreaTypes: createMockResponse(200, async () => ({ areaTypes: (await lists()).areaTypes })),
  getSubjectTypes: createMockResponse(200, async () => ({})),
}
