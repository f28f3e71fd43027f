import { cacheResponse } from '@/helpers/cache/cacheResponse'
import { getCachedResponse } from '@/helpers/cache/getCachedResponse'
import { isRead } from '@/helpers/cache/isRead'
import { removeCachedResponse } from '@/helpers/cache/removeCachedResponse'
import { session } from '@/helpers/tokens/session'
import { fetchInTime } from './fetchInTime'
import type { ApiRequest } from './types'
import { unanswered } from './unanswered'

/** The login page of a hotel, or a proxy's, comes in place of any answer. */
const isWebPage = async (response: Response) =>
  response.headers.get('Content-Type')?.includes('text/html') &&
  (await response.clone().text()).trim() !== ''

/** Asks the cache, then the back end. The cache is up to date before anybody sees the answer. */
export const fetchAnswer = async (request: ApiRequest) => {
  const cached = await getCachedResponse(request)
  if (cached) return cached
  const takeAnswer = request.deed ? unanswered.follow(request.deed) : undefined
  const response = await fetchInTime(request, isRead(request.method) ? session.signal : undefined)
  if (response.ok && (await isWebPage(response))) throw new Error('The back end is out of reach')
  takeAnswer?.(response)
  await (response.ok ? cacheResponse(request, response) : removeCachedResponse(request))
  return response
}
