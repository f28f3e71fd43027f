import { findKey } from '@/helpers/records/findById'
import type { SiteItems } from './SiteItems'

/** Takes in the details of a thing, in the place of what was known of it. */
export const putSiteItem = <Item extends { id: string }>(
  { data }: SiteItems<Item>,
  item: Item,
): Pick<SiteItems<Item>, 'data'> => {
  const id = findKey(data, item.id) ?? item.id
  return { data: { ...data, [id]: { ...item, id } } }
}
