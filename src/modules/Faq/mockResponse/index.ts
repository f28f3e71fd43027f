/*
 * Answers `getFaq` with the sample categories, which are imported only on demand.
 */
import { createMockResponse } from '@/helpers/fetch/createMockResponse'

export const mockResponse = {
  getFaq: createMockResponse(
    200,
    async () => ({ categories: (await import('./categories')).categories }),
    1,
  ),
}
