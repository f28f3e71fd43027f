/*
 * Puts the search field and the filters of a list above it. What is typed or chosen lives in
 * `useListFiltering`, whose results come in as props and whose handlers get each change; the only
 * state here is whether the filter dialog is open. The filter button opens that dialog, and
 * `Filters` gets the same state with its setter.
 */
import { useState } from 'react'
import { FilterButton } from '@/components/organisms/Filters/FilterButton'
import { Filters } from '@/components/organisms/Filters/Filters'
import { SearchBar, type SearchBarProps } from '@/components/organisms/SearchBar/SearchBar'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import styles from './ListPage.module.css'
import type { ListFilterConfig, useListFiltering } from './useListFiltering'

interface SearchAndFilterBarProps extends Omit<ReturnType<typeof useListFiltering>, 'filterItems'> {
  search?: Omit<SearchBarProps, 'handleChange'>
  filter?: ListFilterConfig
  hideFilterTitle?: boolean
}

const Bar = ({
  search,
  filter,
  hideFilterTitle,
  searchString,
  filtering,
  selectedNum,
  hasAtLeastOneFilterInModal,
  handleSearchChange,
  handleFilteringChange,
  label,
}: SearchAndFilterBarProps & LangProps) => {
  const [isModalOpen, setModalState] = useState(false)
  // False when no filter goes into the dialog, so that the button does not open an empty one.
  // Sighted users get the number, and screen readers a sentence with it.
  const filterButton = hasAtLeastOneFilterInModal && (
    <FilterButton
      label={label('Filters')}
      srOnlyLabel={label('{selectedNum} active filters', { replace: { selectedNum } })}
      selectedNum={selectedNum}
      onClick={() => setModalState(true)}
    />
  )

  // The button sits at the right of the search field, before whatever the page puts there, or
  // stands alone when there is no search. The text and handler of the hook come after `search` is
  // spread, so they win over a `searchString` of the page.
  return (
    <div id="list_filters_and_search_container" className={styles.bar}>
      {filter && (
        <Filters
          filters={filter.filters}
          filtering={filtering}
          handleChange={handleFilteringChange}
          hideTitle={hideFilterTitle}
          isModalOpen={isModalOpen}
          setModalState={setModalState}
        />
      )}
      {search ? (
        <SearchBar
          {...search}
          searchString={searchString}
          handleChange={handleSearchChange}
          right={
            (filterButton || search.right) && (
              <>
                {filterButton}
                {search.right}
              </>
            )
          }
        />
      ) : (
        filterButton
      )}
    </div>
  )
}

export const SearchAndFilterBar = withModuleLang()(Bar)
