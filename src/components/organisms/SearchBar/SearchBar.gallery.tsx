/*
 * Shows the search bar alone, with a filter button and folded beside a select. All states share a
 * wrapper that plays the page: it keeps the reported text and feeds it back as searchString.
 */
import { useState } from 'react'
import { Select } from '@/components/atoms/Select/Select'
import { FilterButton } from '@/components/organisms/Filters/FilterButton'
import { SearchBar, type SearchBarProps } from './SearchBar'

/**
 * The line below follows the reported text, so it changes after the pause and not with each key.
 */
const Search = (props: Partial<SearchBarProps>) => {
  const [text, setText] = useState('')
  return (
    <SearchBar
      searchString={text}
      handleChange={setText}
      below={text && <span className="bodySDefault">Results for “{text}”</span>}
      {...props}
    />
  )
}

const categories = ['All', 'Soups', 'Main dishes'].map(label => ({ value: label, label }))

export const gallery = {
  title: 'SearchBar',
  states: {
    'On its own': () => <Search />,
    'With a filter button': () => (
      <Search right={<FilterButton label="Filters" selectedNum={2} />} />
    ),
    'Folded on phones': () => (
      <Search
        withCardWrapper
        collapsible
        placeholder="Search items"
        right={<Select aria-label="Category" options={categories} value="All" />}
      />
    ),
  },
}
