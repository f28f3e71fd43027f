import { apiSettings } from '@/helpers/fetch/apiSettings'
import { completeAddress } from '@/helpers/links/completeAddress'
import { parseUrl } from '@/helpers/links/parseUrl'
import type { StayAction } from '../types/StayItem'

/**
 * The full address of an action, if it has one. What is called on another host than the back end's
 * has none: it would get the user's access token.
 */
export const getActionUrl = ({ url, isUserRedirected }: StayAction, stayId: string) => {
  if (!url) return
  const target = isUserRedirected ? completeAddress(url) : url
  const address = target.replace('{stayId}', () => encodeURIComponent(stayId))
  const host = new URL(apiSettings.apiHost, window.location.origin)
  const link = parseUrl(address, host)
  return isUserRedirected || link?.origin === host.origin ? link?.href : undefined
}
