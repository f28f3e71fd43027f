/*
 * Answers the module's requests with sample data that is imported only when an answer is made. The
 * list leaves out the fields that toListedEvent drops; a single event is the first of the campus,
 * whichever was asked for.
 */
import { createMockResponse } from '@/helpers/fetch/createMockResponse'

const loadEvents = async () => (await import('./campusEvents')).createCampusEvents()

export const mockResponse = {
  getList: createMockResponse(200, async () => {
    const { toListedEvent } = await import('./createEvent')
    return { events: (await loadEvents()).map(toListedEvent) }
  }),
  getOne: createMockResponse(200, async () => {
    const { picture } = await import('@/modules/Core/mockResponse/picture')
    return { ...(await loadEvents())[0], images: [picture] }
  }),
  toggleInterest: createMockResponse(202, async () => ({})),
  getPreferences: createMockResponse(200, async () => ({
    preferences: (await import('./preferences')).preferences,
  })),
}
