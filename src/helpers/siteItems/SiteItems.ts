/** What the sites have of a kind: all that is known, of any site, by its id. */
export interface SiteItems<Item> {
  data: Record<string, Item>
  /** The ids of each site's own, in the order of the last answer. */
  list: Record<string, string[]>
}
