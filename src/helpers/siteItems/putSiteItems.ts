import type { SiteItems } from './SiteItems'

/** Takes in the list of a site. What it leaves out of an item stays as it was known. */
export const putSiteItems = <Item extends { id: string }>(
  { data, list }: SiteItems<Item>,
  siteId: string,
  items: Item[],
): SiteItems<Item> => {
  const merged = { ...data }
  const knownIds = new Map(Object.keys(data).map(id => [id.toLowerCase(), id]))
  const ids = items.map(item => {
    const id = knownIds.get(item.id.toLowerCase()) ?? item.id
    merged[id] = { ...merged[id], ...item, id }
    return id
  })
  return { data: merged, list: { ...list, [siteId]: ids } }
}
