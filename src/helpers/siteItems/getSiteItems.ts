import { getOwn } from '@/helpers/records/getOwn'
import type { SiteItems } from './SiteItems'

/** Those of one site, in its order; nothing while they are not known. */
export const getSiteItems = <Item>(siteId: string, { data, list }: SiteItems<Item>) =>
  getOwn(list, siteId)?.flatMap(id => getOwn(data, id) ?? [])
