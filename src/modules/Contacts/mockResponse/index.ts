/*
 * Answers the contacts request with the campus list, which is imported only when the answer is
 * produced.
 */
import { createMockResponse } from '@/helpers/fetch/createMockResponse'

export const mockResponse = {
  getAll: createMockResponse(200, async () => ({
    siteContacts: (await import('./contacts')).campusContacts,
  })),
}
