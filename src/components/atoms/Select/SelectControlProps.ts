import type { ReactNode, RefCallback } from 'react'
import type { SelectOption } from './SelectOption'

/** What the plain and the searchable drop-down have in common. */
export interface SelectControlProps {
  id: string
  name?: string
  options: SelectOption[]
  selected?: SelectOption | null
  placeholder?: string
  disabled?: boolean
  className?: string
  onChange?: (option: SelectOption) => void
  onBlur?: () => void
  inputRef?: RefCallback<{ focus: () => void }>
  /** Gets what is typed into the search field. */
  onInputChange?: (text: string) => void
  formatOptionLabel?: (option: SelectOption, search: { inputValue: string }) => ReactNode
  /** Gives the text that stands for an empty list. */
  noOptionsMessage?: (search: { inputValue: string }) => ReactNode
  'aria-invalid'?: boolean
  'aria-required'?: boolean
  'aria-describedby'?: string
  'aria-label'?: string
}
