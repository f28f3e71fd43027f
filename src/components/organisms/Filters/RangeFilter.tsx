/*
 * Connects a slider to the strings in which choices are kept: the first selected value, or else
 * the default, is turned into a number, and a move to 800 is handed on as "800".
 */
import { Range } from '@/components/atoms/Range/Range'
import type { FilterControlProps } from './FilterControlProps'

export const RangeFilter = ({ filter, selected, onChange }: FilterControlProps) => (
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
