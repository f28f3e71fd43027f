import globToRegExp from 'glob-to-regexp'
import { apiSettings } from '@/helpers/fetch/apiSettings'
import type { ApiRequest } from '@/helpers/fetch/types'
import { getApiPath } from './getApiPath'
import { isRead } from './isRead'

/** How long the answer may be kept, in milliseconds; false when not at all. */
export const getCacheTtl = ({ url, method }: Pick<ApiRequest, 'url' | 'method'>) => {
  if (!isRead(method)) return false
  const path = getApiPath(url)
  const rule = Object.entries(apiSettings.cacheableUrls).find(([glob]) =>
    globToRegExp(glob, { extended: true, globstar: true }).test(path),
  )
  return rule?.[1] || false
}
