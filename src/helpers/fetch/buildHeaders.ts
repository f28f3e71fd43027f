/*
 * Collects headers in a fixed order, as the `has` checks look at what is there already: an
 * Authorization of the base keeps the token out, and a call's own Accept-Language replaces the
 * default.
 */
import { getLanguageCode } from '@/helpers/languages/getLanguageCode'

export const buildHeaders = (
  base: Record<string, string>,
  headersArgs: Record<string, unknown>,
  accessToken: string | null,
) => {
  const headers = new Headers(base)
  const regionCode = localStorage.getItem('currentRegionCode')
  if (regionCode) headers.append('RegionCode', regionCode)
  if (accessToken && !headers.has('Authorization')) {
    headers.append('Authorization', `Bearer ${accessToken}`)
  }
  // `append` joins a repeated name to the earlier value with a comma; it doesn't overwrite it.
  for (const [name, value] of Object.entries(headersArgs)) headers.append(name, String(value))
  if (!headers.has('Accept-Language')) headers.append('Accept-Language', getLanguageCode())
  return headers
}
