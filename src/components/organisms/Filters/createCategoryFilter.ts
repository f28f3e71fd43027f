import type { FilterDefinition } from './FilterDefinition'
import { FilterDisplayType } from './FilterDisplayType'

interface CategoryFilterOptions
  extends Pick<FilterDefinition, 'id' | 'name' | 'position' | 'withTitle'> {
  items: { id: string; category: string }[]
  /** Those that are offered now. */
  categories: { value: string; label: string }[]
  /** The name of the choice of all of them. */
  all: string
}

const allCategories = 'all'

/** Chooses one of the categories of a menu, where there are several. */
export const createCategoryFilter = ({
  items,
  categories,
  all,
  ...filter
}: CategoryFilterOptions): FilterDefinition => ({
  ...filter,
  displayType: FilterDisplayType.CONDENSED,
  options:
    categories.length > 1
      ? [
          { value: allCategories, label: all, default: true },
          // What has no name is among all of them.
          ...categories.filter(({ value }) => value),
        ]
      : [],
  // Another menu may lack the category, and then offers all of its own.
  apply: ([chosen = allCategories]) => {
    const isOffered = categories.some(({ value }) => value === chosen)
    return items.filter(({ category }) => !isOffered || category === chosen).map(({ id }) => id)
  },
})
