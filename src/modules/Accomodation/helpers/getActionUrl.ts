import { apiSettings } from '@/helpers/fetch/apiSettings'
import type { StayAction } from '../types/StayItem'

/**
 * The full address of an action, if it has one. What is called on another host than the back end's
 * has none: it would get the user's access token.
 */
export const getActionUrl = ({ url, isUserRedirected }: StayAction, stayId: string) => {
  if (!url) return
  const address = url.replace('{stayId}', () => encodeURIComponent(stayId))
  const host = new URL(apiSettings.apiHost, window.location.origin)
  if (!URL.canParse(address, host)) return
  const { href, origin } = new URL(address, host)
  return isUserRedirected || origin === host.origin ? href : undefined
}
