import { parseUrl } from '@/helpers/links/parseUrl'
import { settings } from '@/helpers/settings/settings'

/** The page that a link into the phone app asks for; links may begin with the app's name. */
export const getDeepLinkPath = (url: string) => {
  const link = parseUrl(url)
  if (!link?.pathname) return
  const appRoot = `/${settings.APP_NAME}`
  const { pathname } = link
  const path = pathname.startsWith(appRoot) ? pathname.slice(appRoot.length) : pathname
  // Never more than one slash at the start: that would be another site.
  return path.replace(/^[/\\]*/, '/') + link.search
}
