import { withoutQuery } from '@/helpers/fetch/withoutQuery'
import { AppCache } from './AppCache'
import { getApiPath } from './getApiPath'
import { isRead } from './isRead'

/** After a write, every read at or below its path is asked for anew. */
export const invalidateCache = async ({ url, method }: { url: string; method?: string }) => {
  if (method && isRead(method)) return
  console.log(`[CACHE] Invalidating same URLs as ${withoutQuery(url)}`)
  const path = getApiPath(url)
  const drop = async (key: string) => {
    const entry = await AppCache.getValue(key)
    if (entry?.url.includes(path)) await AppCache.remove(key)
  }
  await Promise.all((await AppCache.keys()).map(drop))
}
