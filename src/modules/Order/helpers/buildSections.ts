/*
 * Derives the sections of a list from the products themselves: categories and their parts come in
 * the order in which they first appear. Each section carries a filter instead of its dishes.
 */
import type { ListPageSection } from '@/components/organisms/TilesList/types'
import type { ProductListItem } from '../types/ProductListItem'

const getDistinct = (names: string[]) => [...new Set(names)]

/** A section for each category, divided further where its dishes are; the others of it come last. */
export const buildSections = (products: ProductListItem[]): ListPageSection<ProductListItem>[] =>
  getDistinct(products.map(({ category }) => category)).map(category => {
    const pick = (items: ProductListItem[]) => items.filter(item => item.category === category)
    const parts = getDistinct(pick(products).flatMap(({ subCategory }) => subCategory ?? []))
    // The last part, undefined, matches dishes without a subcategory: Soups with Hot and Cold gets
    // Hot, Cold and an untitled rest.
    const sections = [...parts, undefined].map(part => ({
      title: part,
      filter: (items: ProductListItem[]) => items.filter(({ subCategory }) => subCategory === part),
    }))
    return { title: category, filter: pick, sections: parts.length > 0 ? sections : undefined }
  })
