/*
 * Drops one request's entry, by the same key under which getCachedResponse looks it up.
 */
import { getRequestKey } from '@/helpers/fetch/getRequestKey'
import type { ApiRequest } from '@/helpers/fetch/types'
import { AppCache } from './AppCache'

export const removeCachedResponse = (request: ApiRequest) => AppCache.remove(getRequestKey(request))
