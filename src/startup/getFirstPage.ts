import { getRootComponent } from '@/helpers/modules/getRootComponent'
import { serviceTypes } from '@/helpers/modules/serviceTypes'
import { hasSession } from '@/helpers/tokens/hasSession'
import { homePage, loginPage, pages } from '@/modules/Core/components/App/pages'

/** The page that will most likely be shown first, so that it loads while the app gets ready. */
export const getFirstPage = (path: string) => {
  const open = pages.find(page => path.startsWith(page.path))
  if (open) return open.page
  if (!hasSession()) return loginPage
  const root = `/${path.split('/')[1]}`
  const service = Object.values(serviceTypes).find(type => type.path === root)
  return service ? getRootComponent(service.defaultModule) : homePage
}
