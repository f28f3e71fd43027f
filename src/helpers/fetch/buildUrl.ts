/*
 * Builds the final address: the constructor gives the template, keys are added by host, then the
 * arguments fill the route and the query. Keys therefore come before arguments in the query.
 */
import { settings } from '@/helpers/settings/settings'
import { encodePairs, type Pair } from './encodePairs'
import type { ArgConfig, ArgumentOptions } from './types'

/** The account service lies behind the gateway: its addresses carry both keys. */
const subscriptionKeys = [
  { host: settings.API_HOST, key: settings.SUBSCRIPTION_KEY },
  { host: settings.DSP_API_HOST, key: settings.DSP_SUBSCRIPTION_KEY },
]

export const buildUrl = <Args extends object>(
  urlConstructor: (params: Record<string, unknown>) => string,
  argConfig: ArgConfig<Args>,
  paramValues: Record<string, unknown>,
) => {
  const query: Pair[] = []
  let url = urlConstructor(paramValues)
  for (const { host, key } of subscriptionKeys) {
    if (host && url.startsWith(host)) query.push(['subscription-key', key])
  }
  for (const [key, options] of Object.entries<ArgumentOptions<Args>>(argConfig)) {
    const name = options.rename ?? key
    // Values are stored under the new name, while the placeholder in the route keeps the original
    // key.
    const value = paramValues[name]
    // Only null and undefined are left out; 0, false and an empty text are sent.
    if (options.toQueryString && value != null) query.push([name, value])
    // A function as replacement keeps `$&` in a value from being read as a pattern.
    if (options.toRoute) url = url.replace(`:${key}`, () => encodeURIComponent(String(value)))
  }
  if (!query.length) return url
  return `${url}${url.includes('?') ? '&' : '?'}${encodePairs(query)}`
}
