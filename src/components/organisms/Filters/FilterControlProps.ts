import type { Label } from '@/helpers/languages/types'
import type { FilterDefinition, FilterOption } from './FilterDefinition'

/** What every control of a filter gets. */
export interface FilterControlProps {
  filter: FilterDefinition
  /** Those of the filter's options that make sense now. */
  options: FilterOption[]
  selected: string[]
  label: Label
  languageCode: string
  onChange: (value: string, isSelected?: boolean) => void
  onDayChange?: (day: string) => void
}
