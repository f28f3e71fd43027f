/*
 * Leaves out filters that offer nothing to operate and divides the rest between page and dialog.
 * Both lists use the same test, so a shown filter lands in exactly one.
 */
import type { FilterDefinition } from './FilterDefinition'
import { FilterDisplayType } from './FilterDisplayType'
import type { Filtering } from './Filtering'
import { FilterPosition } from './FilterPosition'
import { getApplicableFilterOptions } from './getApplicableFilterOptions'
import { isFilterInModal } from './isFilterInModal'

/**
 * A slider needs no options, but other display types need at least one: a category filter with a
 * single category has an empty list and disappears.
 */
const hasControl = (filter: FilterDefinition, filtering: Filtering) =>
  !filter.displayType ||
  filter.displayType === FilterDisplayType.RANGE ||
  getApplicableFilterOptions(filter, filtering).length > 0

/** The filters that the user can see, by where they are. */
export const splitFilters = (
  filters: FilterDefinition[],
  filtering: Filtering,
  isSmallScreen: boolean,
) => {
  // The options may depend on filtering, so a choice in one filter can make another come or go.
  const shown = filters.filter(
    filter => filter.position !== FilterPosition.INVISIBLE && hasControl(filter, filtering),
  )
  return {
    visibleFilters: shown.filter(filter => !isFilterInModal(filter, isSmallScreen)),
    modalFilters: shown.filter(filter => isFilterInModal(filter, isSmallScreen)),
  }
}
