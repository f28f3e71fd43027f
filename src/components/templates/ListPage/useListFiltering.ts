/*
 * Holds the search text and the chosen filter values of a list, and works out which items remain.
 * The search narrows the items first, then the filters narrow what was found. Changes come in
 * through the two returned handlers, which set the state here and then tell the page.
 */
import { useMemo, useState } from 'react'
import { smallScreen } from '@/components/hooks/isSmallScreen'
import { useMediaQuery } from '@/components/hooks/useMediaQuery'
import { useSyncedState } from '@/components/hooks/useSyncedState'
import { countActiveModalFilters } from '@/components/organisms/Filters/countActiveModalFilters'
import type { FilterDefinition } from '@/components/organisms/Filters/FilterDefinition'
import type { Filtering } from '@/components/organisms/Filters/Filtering'
import { getDefaultFiltering } from '@/components/organisms/Filters/getDefaultFiltering'
import { splitFilters } from '@/components/organisms/Filters/splitFilters'
import type { SearchBarProps } from '@/components/organisms/SearchBar/SearchBar'
import { applyFilters } from './applyFilters'
import { searchItems } from './searchItems'

/**
 * A new record starts the filters anew. Keep it (`useMemo`) as long as nothing in it changes, and
 * give the user's last choice back as `initialFiltering` when something does.
 */
export interface ListFilterConfig {
  filters: FilterDefinition[]
  initialFiltering?: Filtering
  handleFilteringChange?: (filtering: Filtering) => void
}

export interface ListSearchConfig<Item> extends Omit<SearchBarProps, 'handleChange'> {
  /** The fields in which the words are looked for. */
  searchableKeys?: readonly (keyof Item)[]
  handleSearchChange?: (text: string) => void
}

interface Options<Item> {
  items: Item[]
  filter?: ListFilterConfig
  search?: ListSearchConfig<NoInfer<Item>>
}

/**
 * Merged per filter id: with the defaults `{ one: x, two: y }` and a remembered `{ one: y }` the
 * start is `{ one: y, two: y }`.
 */
const getInitialFiltering = ({ filters, initialFiltering }: ListFilterConfig) => ({
  ...getDefaultFiltering(filters),
  ...initialFiltering,
})

/**
 * Has to be one constant: a fresh default on each render would differ from the known filter each
 * time, and the hook would set state without end.
 */
const noFilters: ListFilterConfig = { filters: [] }

export const useListFiltering = <Item extends { id: string }>({
  items,
  filter = noFilters,
  search = {},
}: Options<Item>) => {
  const { filters } = filter
  const { searchableKeys } = search
  const [searchString, setSearchString] = useSyncedState(search.searchString ?? '')
  const [filtering, setFiltering] = useState(() => getInitialFiltering(filter))
  const [knownFilter, setKnownFilter] = useState(filter)
  // Set while rendering, not in an effect, so that React renders again at once and no old choice
  // shows with the new filters. The check compares the record itself, not what is in it.
  if (filter !== knownFilter) {
    setKnownFilter(filter)
    setFiltering(getInitialFiltering(filter))
  }
  // Which filters go into the dialog can change with the width of the screen.
  const { modalFilters } = splitFilters(filters, filtering, useMediaQuery(smallScreen))

  // Without `searchableKeys` the text narrows nothing here, and a page can do its own search in
  // `handleSearchChange`. An array of keys made anew on each render makes this run each time.
  const filterItems = useMemo(() => {
    const found = searchableKeys ? searchItems(items, searchableKeys, searchString) : items
    return applyFilters(found, filters, filtering)
  }, [items, searchableKeys, searchString, filters, filtering])

  return {
    searchString,
    filtering,
    filterItems,
    selectedNum: countActiveModalFilters(modalFilters, filtering),
    hasAtLeastOneFilterInModal: modalFilters.length > 0,
    handleSearchChange: (text: string) => {
      setSearchString(text)
      search.handleSearchChange?.(text)
    },
    // `next` is the whole choice, not a change to it: a filter left out of it has nothing chosen.
    handleFilteringChange: (next: Filtering) => {
      setFiltering(next)
      filter.handleFilteringChange?.(next)
    },
  }
}
