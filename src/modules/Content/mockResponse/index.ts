/*
 * Answers both content requests from the campus samples, which are imported inside the callbacks
 * and not along with this module.
 */
import { createMockResponse } from '@/helpers/fetch/createMockResponse'

const loadNews = async () => (await import('./campusNews')).createCampusNews()

export const mockResponse = {
  getHome: createMockResponse(200, async () => ({ contents: await loadNews() })),
  getOne: createMockResponse(200, async () => {
    const { picture } = await import('@/modules/Core/mockResponse/picture')
    const { toNewsDetails } = await import('./createNews')
    // The id asked for plays no part.
    return (await loadNews()).map(item => toNewsDetails(item, [picture]))[0]
  }),
}
