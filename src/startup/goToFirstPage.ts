import { getRootComponent } from '@/helpers/modules/getRootComponent'
import { serviceTypes } from '@/helpers/modules/serviceTypes'
import { appHistory } from '@/helpers/navigation/appHistory'
import { homePath } from '@/helpers/navigation/homePath'
import { hasSession } from '@/helpers/tokens/hasSession'
import { homePage, pages } from '@/modules/Core/components/App/pages'
import { pagePaths } from '@/modules/Core/config/pagePaths'

const findPage = () => {
  const { pathname } = appHistory.location
  return pages.find(({ path }) => pathname.startsWith(path.split('/:')[0] ?? path))
}

/**
 * Goes where the address leads in the end. The pages would go there as well, but each redirect of
 * theirs draws a page for nobody while the first one is awaited.
 */
const skipRedirects = () => {
  const { pathname, search, hash } = appHistory.location
  if (pathname === '/') appHistory.replace(homePath)
  // Two slashes, as on a mistyped poster, would lead to another host from the next page on.
  else if (pathname.startsWith('//'))
    appHistory.replace(pathname.replace(/^\/+/, '/') + search + hash)
  const page = findPage()
  if (hasSession() || (page && !page.isGuarded)) return
  appHistory.replace(pagePaths.Login, { from: appHistory.location })
}

/** Gives the page that will most likely be shown there, so that it loads while the app gets ready. */
export const goToFirstPage = () => {
  skipRedirects()
  const page = findPage()
  if (page) return page.page
  const root = `/${appHistory.location.pathname.split('/')[1]}`
  const service = Object.values(serviceTypes).find(type => type.path === root)
  return service ? getRootComponent(service.defaultModule) : homePage
}
