import { useCallback, useMemo, useState } from 'react'
import type { Filtering } from '@/components/organisms/Filters/Filtering'
import type { ListFilterConfig, ListSearchConfig } from './useListFiltering'

/** What is searched and chosen in a list. */
export interface ListSettings {
  searchString: string
  filtering?: Filtering
}

export interface ListSettingsProps {
  settings: ListSettings
  onSettingsChange: (change: Partial<ListSettings>) => void
}

/** Keeps them for the way back to the list: it belongs around the routes of a module. */
export const useListSettings = (): ListSettingsProps => {
  const [settings, setSettings] = useState<ListSettings>({ searchString: '' })
  const onSettingsChange = useCallback(
    (change: Partial<ListSettings>) => setSettings(last => ({ ...last, ...change })),
    [],
  )
  return { settings, onSettingsChange }
}

/** Has a list start from what is kept, and tell what changes. */
export const useKeptSettings = <Item>(
  { settings, onSettingsChange }: Partial<ListSettingsProps>,
  search?: ListSearchConfig<Item>,
  filter?: ListFilterConfig,
) => {
  const searchString = settings?.searchString
  const filtering = settings?.filtering
  const keptFilter = useMemo(
    () =>
      filter && {
        ...filter,
        initialFiltering: filtering,
        handleFilteringChange: (next: Filtering) => onSettingsChange?.({ filtering: next }),
      },
    [filter, filtering, onSettingsChange],
  )
  if (!settings) return { search, filter }
  const handleSearchChange = (text: string) => onSettingsChange?.({ searchString: text })
  return { search: search && { ...search, searchString, handleSearchChange }, filter: keptFilter }
}
