import { getRequestKey } from '@/helpers/fetch/getRequestKey'
import type { ApiRequest } from '@/helpers/fetch/types'
import { AppCache } from './AppCache'
import { getCacheTtl } from './getCacheTtl'
import { invalidateCache } from './invalidateCache'

/** Keeps the answer to a read, where that is allowed; a write drops what it may have changed. */
export const cacheResponse = async (request: ApiRequest, response: Response) => {
  const lifetime = getCacheTtl(request)
  if (!lifetime) return invalidateCache(request)
  const body: unknown = await response.clone().json().catch(console.error)
  if (body === undefined) return
  const { url, status, headers } = response
  const entry = {
    url,
    ok: true,
    status,
    headers: JSON.stringify(Object.fromEntries(headers)),
    json: JSON.stringify(body),
  } as const
  await AppCache.setValue(getRequestKey(request), entry, lifetime)
}
