/*
 * Turns a stored entry back into something like a fetch response. Where the address has no
 * lifetime, the store isn't even asked.
 */
import { getRequestKey } from '@/helpers/fetch/getRequestKey'
import type { ApiRequest } from '@/helpers/fetch/types'
import { AppCache } from './AppCache'
import { getCacheTtl } from './getCacheTtl'

export const getCachedResponse = async (request: ApiRequest) => {
  const entry = getCacheTtl(request) ? await AppCache.getValue(getRequestKey(request)) : undefined
  return (
    entry && {
      ok: true,
      cached: true,
      status: entry.status,
      headers: new Headers(JSON.parse(entry.headers)),
      // Each call parses the text anew, so no caller changes another's data.
      json: async () => JSON.parse(entry.json),
    }
  )
}
