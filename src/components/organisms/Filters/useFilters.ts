import { useState } from 'react'
import { smallScreen } from '@/components/hooks/isSmallScreen'
import { useMediaQuery } from '@/components/hooks/useMediaQuery'
import type { FilterDefinition } from './FilterDefinition'
import type { Filtering } from './Filtering'
import { getDefaultFiltering } from './getDefaultFiltering'
import { isFilterInModal } from './isFilterInModal'
import { splitFilters } from './splitFilters'

export interface UseFiltersOptions {
  filters: FilterDefinition[]
  /** What the list is filtered by. */
  filtering: Filtering
  handleChange: (filtering: Filtering) => void
}

/**
 * A filter in the dialog counts when the user confirms, any other at once, also one that has no place
 * on the page. The `filtering` that is returned has both: it is what the controls show.
 */
export const useFilters = ({ filters, filtering: committed, handleChange }: UseFiltersOptions) => {
  const [pending, setPending] = useState<Filtering>({})
  const filtering = { ...committed, ...pending }
  const isSmallScreen = useMediaQuery(smallScreen)
  const { visibleFilters, modalFilters } = splitFilters(filters, filtering, isSmallScreen)

  const commit = (changes?: Filtering) => {
    setPending({})
    handleChange({ ...filtering, ...changes })
  }

  const change = (id: string, entry: Record<string, boolean>) => {
    const filter = filters.find(other => other.id === id)
    if (!filter) return
    if (isFilterInModal(filter, isSmallScreen)) {
      setPending(current => ({ ...current, [id]: entry }))
    } else commit({ [id]: entry })
  }

  return {
    filtering,
    visibleFilters,
    modalFilters,
    handleFilterChange: (id: string, value: string, checked = true) => {
      const others = filters.find(filter => filter.id === id)?.multiple && filtering[id]
      change(id, { ...others, [value]: checked })
    },
    handleCalendarChange: (id: string, day: string) => change(id, { [day]: true }),
    onCommitFilter: () => commit(),
    onDismissModal: () => setPending({}),
    // Also those that have nothing to choose from now: what was chosen there still counts.
    resetModalFilters: () =>
      commit(getDefaultFiltering(filters.filter(filter => isFilterInModal(filter, isSmallScreen)))),
    resetFilterById: (id: string) => {
      if (visibleFilters.some(filter => filter.id === id)) commit({ [id]: {} })
    },
  }
}
