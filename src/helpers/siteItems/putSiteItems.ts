import type { SiteItems } from './SiteItems'

/** Takes in the list of a site. What it leaves out of an item stays as it was known. */
export const putSiteItems = <Item extends { id: string }>(
  { data, list }: SiteItems<Item>,
  siteId: string,
  items: Item[],
): SiteItems<Item> => {
  const merged = { ...data }
  for (const item of items) merged[item.id] = { ...merged[item.id], ...item }
  return { data: merged, list: { ...list, [siteId]: items.map(({ id }) => id) } }
}
