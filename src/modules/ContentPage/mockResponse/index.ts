/*
 * Answers with `gettingHere` whichever id is asked for.
 */
import { createMockResponse } from '@/helpers/fetch/createMockResponse'

export const mockResponse = {
  getContentPage: createMockResponse(200, async () => (await import('./contentPages')).gettingHere),
}
