import { cacheResponse } from '@/helpers/cache/cacheResponse'
import { getCachedResponse } from '@/helpers/cache/getCachedResponse'
import { removeCachedResponse } from '@/helpers/cache/removeCachedResponse'
import type { ApiRequest } from './types'

/** Asks the cache, then the back end, whose answer changes the cache before anybody sees it. */
export const fetchAnswer = async (request: ApiRequest) => {
  const cached = await getCachedResponse(request)
  if (cached) return cached
  const response = await fetch(request.url, request)
  await (response.ok ? cacheResponse(request, response) : removeCachedResponse(request))
  return response
}
