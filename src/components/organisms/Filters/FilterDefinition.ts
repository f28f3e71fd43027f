import type { ReactNode } from 'react'
import type { FilterDisplayType } from './FilterDisplayType'
import type { Filtering } from './Filtering'
import type { FilterPosition } from './FilterPosition'

export interface FilterOption {
  value: string
  label: string
  /** Chosen at the start and after a reset; it never counts as an active filter. */
  default?: boolean
  /** The key of the group's name: check boxes are shown by group. */
  group?: string
  icon?: ReactNode
}

export interface FilterDefinition {
  id: string
  name?: string
  /** Stands between the name and the control. */
  text?: ReactNode
  withTitle?: boolean
  displayType?: FilterDisplayType
  position?: FilterPosition
  options?: FilterOption[]
  /** Gives the options that make sense beside what the other filters say. */
  getApplicableOptions?: (filtering: Filtering, options: FilterOption[]) => FilterOption[]
  /** Gives the ids of the items that pass. It is called while the list renders: it changes nothing. */
  apply: (selectedValues: string[]) => string[]
  /** Keeps what was chosen before when another option is chosen. */
  multiple?: boolean
  /** Leaves the filter out of the number of active ones. */
  excludeCount?: boolean

  /** Of a slider. */
  defaultValue?: number
  min?: number
  max?: number
  unit?: string
  customMinLabel?: string
  customMaxLabel?: string

  /** Of a calendar. */
  minDate?: Date
  maxDate?: Date
  tileDisabled?: (day: { date: Date }) => boolean
  tileClassName?: (day: { date: Date }) => string | null

  /** Of cards. */
  columns?: number
  columnWidth?: string
  seeMoreLabel?: string
  seeLessLabel?: string
  preventUnselect?: boolean
}
