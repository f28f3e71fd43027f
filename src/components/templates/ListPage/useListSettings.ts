import { useCallback, useState } from 'react'
import type { Filtering } from '@/components/organisms/Filters/Filtering'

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
