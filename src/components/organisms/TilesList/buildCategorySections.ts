import type { ListPageSection } from './types'

/** A section for each category, in the order in which they come. */
export const buildCategorySections = <Item extends { category: string }>(
  items: Item[],
  getTitle = (category: string) => category,
): ListPageSection<Item>[] =>
  [...new Set(items.map(({ category }) => category))].map(category => ({
    title: getTitle(category),
    filter: all => all.filter(item => item.category === category),
  }))
