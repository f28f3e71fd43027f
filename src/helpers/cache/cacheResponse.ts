import { getRequestKey } from '@/helpers/fetch/getRequestKey'
import type { ApiRequest } from '@/helpers/fetch/types'
import { AppCache } from './AppCache'
import { attempt } from './attempt'
import { getCacheTtl } from './getCacheTtl'
import { invalidateCache } from './invalidateCache'

/** Keeps the answer to a read, where that is allowed; a write drops what it may have changed. */
export const cacheResponse = async (request: ApiRequest, response: Response) => {
  const lifetime = getCacheTtl(request)
  if (!lifetime) return invalidateCache(request)
  await attempt(async () => {
    const { url, status, headers } = response
    const entry = {
      url,
      ok: true,
      status,
      headers: JSON.stringify(Object.fromEntries(headers)),
      json: JSON.stringify(await response.clone().json()),
    } as const
    await AppCache.setValue(getRequestKey(request), entry, lifetime)
  })
}
