import { cacheResponse } from '@/helpers/cache/cacheResponse'
import { getCachedResponse } from '@/helpers/cache/getCachedResponse'
import { isRead } from '@/helpers/cache/isRead'
import { removeCachedResponse } from '@/helpers/cache/removeCachedResponse'
import { fetchInTime } from './fetchInTime'
import { openReads } from './openReads'
import type { ApiRequest } from './types'

/** Asks the cache, then the back end. The cache is up to date before anybody sees the answer. */
export const fetchAnswer = async (request: ApiRequest) => {
  const cached = await getCachedResponse(request)
  if (cached) return cached
  const response = await fetchInTime(request, isRead(request.method) ? openReads.signal : undefined)
  await (response.ok ? cacheResponse(request, response) : removeCachedResponse(request))
  return response
}
