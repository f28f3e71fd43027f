/*
 * Offers a filter's options as a drop-down with a single choice.
 */
import { Select } from '@/components/atoms/Select/Select'
import type { FilterControlProps } from './FilterControlProps'
import styles from './Filters.module.css'

export const SelectFilter = ({
  filter,
  options,
  selected,
  label,
  onChange,
}: FilterControlProps) => {
  // A selected value counts only while it is among the options. One that has gone gives way to the
  // default option, and without a default the value is undefined.
  const shown =
    options.find(({ value }) => value === selected[0]) ?? options.find(option => option.default)
  return (
    <div className={styles.select}>
      <Select
        name={filter.id}
        aria-label={filter.name}
        placeholder={label('Please select')}
        options={options}
        value={shown?.value}
        onChange={({ value }) => onChange(value)}
      />
    </div>
  )
}
