import { settings } from '@/helpers/settings/settings'

/** The page that a link into the phone app asks for; links may begin with the app's name. */
export const getDeepLinkPath = (url: string) => {
  const link = URL.parse(url)
  if (!link) return
  // Never more than one slash at the start: that would be another site.
  const path = link.pathname.replace(`/${settings.APP_NAME}`, '/').replace(/^\/+/, '/')
  return path && path + link.search
}
