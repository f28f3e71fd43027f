import { getOwn } from '@/helpers/records/getOwn'
import type { SiteItems } from './SiteItems'

/** The site that has a thing: the user's, unless only another one is known to have it. */
export const findSiteOf = (id: string, siteId: string, list: SiteItems<unknown>['list'] = {}) => {
  const hasIt = (site: string) => getOwn(list, site)?.includes(id)
  return hasIt(siteId) ? siteId : (Object.keys(list).find(hasIt) ?? siteId)
}
