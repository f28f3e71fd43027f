/*
 * Holds mock answers for the module's calls; the sites are imported only when an answer is made.
 */
import { createMockResponse } from '@/helpers/fetch/createMockResponse'

export const mockResponse = {
  getSites: createMockResponse(200, async () => {
    const { campus, fieldTeams, offices } = await import('@/modules/Core/mockResponse/sites')
    return { sites: [campus, offices, fieldTeams] }
  }),
  selectSite: createMockResponse(202, async () => ({})),
}
