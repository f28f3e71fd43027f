/*
 * Draws one filter: its title, its text and the control that suits its display type. The controls
 * share one set of props, with the options that apply beside the other filters' choices and the
 * selected values read from the common filtering. What the user does goes back up through the
 * handlers with the filter's id added, so a control deals with its own values alone.
 */
import type { ComponentType } from 'react'
import { Range } from '@/components/atoms/Range/Range'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { OptionButtons } from '@/components/molecules/OptionButtons/OptionButtons'
import type { Label } from '@/helpers/languages/types'
import { CalendarFilter } from './CalendarFilter'
import { CardsFilter } from './CardsFilter'
import { CheckboxGroupFilter } from './CheckboxGroupFilter'
import type { FilterControlProps } from './FilterControlProps'
import type { FilterDefinition } from './FilterDefinition'
import { FilterDisplayType } from './FilterDisplayType'
import { type Filtering, getSelectedValues } from './Filtering'
import styles from './Filters.module.css'
import { getApplicableFilterOptions } from './getApplicableFilterOptions'
import { SelectFilter } from './SelectFilter'

export interface FilterHandlers {
  /**
   * isSelected may be left out, as the slider does; what that means is up to the handler.
   */
  handleChange: (filterId: string, value: string, isSelected?: boolean) => void
  handleCalendarChange?: (filterId: string, day: string) => void
}

interface FilterProps extends FilterHandlers {
  filter: FilterDefinition
  filtering: Filtering
  label: Label
  languageCode: string
}

/**
 * In a filter for several values a second click on one sends false. Otherwise a click sends true,
 * so a single choice cannot be clicked away.
 */
const ExpandedFilter = ({ filter, options, selected, onChange }: FilterControlProps) => (
  <div className={styles.options}>
    <OptionButtons
      options={options}
      selected={selected}
      onClick={value => onChange(value, !(filter.multiple && selected.includes(value)))}
    />
  </div>
)

/**
 * A slider's value is kept as text, since it is a key in the filtering: 800 is sent as '800' and
 * read back with Number. Until something is chosen, the default counts.
 */
const RangeFilter = ({ filter, selected, onChange }: FilterControlProps) => (
  <Range
    aria-label={filter.name}
    min={filter.min}
    max={filter.max}
    customMinLabel={filter.customMinLabel}
    customMaxLabel={filter.customMaxLabel}
    showLabel={false}
    value={Number(selected[0] ?? filter.defaultValue)}
    onChange={value => onChange(`${value}`)}
  />
)

/**
 * A display type that is missing here, such as CONDENSED or NONE, gets the drop-down.
 */
const controls: Partial<Record<FilterDisplayType, ComponentType<FilterControlProps>>> = {
  [FilterDisplayType.CALENDAR]: CalendarFilter,
  [FilterDisplayType.CHECKBOX_GROUP]: CheckboxGroupFilter,
  [FilterDisplayType.EXPANDED]: ExpandedFilter,
  [FilterDisplayType.MULTIPLE_SELECT]: CardsFilter,
  [FilterDisplayType.RANGE]: RangeFilter,
}

/**
 * A slider's title carries its value, as in 'Max calories: 800 kcal'.
 */
const getTitle = (
  { name, displayType, unit = '', defaultValue }: FilterDefinition,
  value?: string,
) => (displayType === FilterDisplayType.RANGE ? `${name}: ${value ?? defaultValue} ${unit}` : name)

/**
 * Without handleCalendarChange no onDayChange is passed on, and a CalendarFilter then shows
 * nothing.
 */
export const Filter = ({
  filter,
  filtering,
  label,
  languageCode,
  handleChange,
  handleCalendarChange,
}: FilterProps) => {
  const { id, name, text, withTitle = true, displayType = FilterDisplayType.NONE } = filter
  const Control = controls[displayType] ?? SelectFilter
  const selected = getSelectedValues(filtering, id)

  return (
    <fieldset aria-label={name} className={styles.filter}>
      {withTitle && name && (
        <Title tag={TitleTag.H2} size={TitleSize.BODYSBOLD}>
          {getTitle(filter, selected[0])}
        </Title>
      )}
      {text && <div className="bodySDefault">{text}</div>}
      <Control
        filter={filter}
        options={getApplicableFilterOptions(filter, filtering)}
        selected={selected}
        label={label}
        languageCode={languageCode}
        onChange={(value, isSelected) => handleChange(id, value, isSelected)}
        onDayChange={handleCalendarChange && (day => handleCalendarChange(id, day))}
      />
    </fieldset>
  )
}
