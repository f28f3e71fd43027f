import { apiSettings } from '@/helpers/fetch/apiSettings'

/**
 * The full address at which an action is called. Another host than the back end's has none: it would
 * get the user's access token.
 */
export const getActionUrl = (address: string) => {
  const host = new URL(apiSettings.apiHost, window.location.origin)
  if (!URL.canParse(address, host)) return
  const url = new URL(address, host)
  return url.origin === host.origin ? url.href : undefined
}
