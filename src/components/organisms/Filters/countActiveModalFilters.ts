/*
 * Adds up, filter by filter, the choices that depart from the start.
 */
import type { FilterDefinition } from './FilterDefinition'
import { FilterDisplayType } from './FilterDisplayType'
import { type Filtering, getSelectedValues } from './Filtering'
import { getApplicableFilterOptions } from './getApplicableFilterOptions'

const countActiveOptions = (filter: FilterDefinition, filtering: Filtering) => {
  if (filter.excludeCount) return 0
  const selected = getSelectedValues(filtering, filter.id)
  // A slider counts once at most. Values are compared as strings: with a default of 2000, "2000"
  // gives 0, "800" gives 1, and no value gives 0.
  if (filter.displayType === FilterDisplayType.RANGE) {
    return selected.some(value => value !== `${filter.defaultValue}`) ? 1 : 0
  }
  // Goes through the options offered now, so a chosen value that has no option any more adds
  // nothing.
  return getApplicableFilterOptions(filter, filtering).filter(
    option => !option.default && selected.includes(option.value),
  ).length
}

/** How many choices differ from those at the start. */
export const countActiveModalFilters = (filters: FilterDefinition[], filtering: Filtering) =>
  filters.reduce((count, filter) => count + countActiveOptions(filter, filtering), 0)
