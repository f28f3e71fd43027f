/*
 * Asks each filter which ids pass its chosen values, and keeps the items, in their order, that are
 * in all answers.
 */
import type { FilterDefinition } from '@/components/organisms/Filters/FilterDefinition'
import { type Filtering, getSelectedValues } from '@/components/organisms/Filters/Filtering'

/** The items that every filter lets through. */
export const applyFilters = <Item extends { id: string }>(
  items: Item[],
  filters: FilterDefinition[],
  filtering: Filtering,
) => {
  // Asked once per filter, not per item. Without filters everything passes.
  const passing = filters.map(({ id, apply }) => new Set(apply(getSelectedValues(filtering, id))))
  return items.filter(({ id }) => passing.every(ids => ids.has(id)))
}
