/*
 * Shows the options as buttons. A click on a chosen one takes it back if the filter allows
 * several, and chooses it again otherwise.
 */
import { OptionButtons } from '@/components/molecules/OptionButtons/OptionButtons'
import type { FilterControlProps } from './FilterControlProps'
import styles from './Filters.module.css'

export const ExpandedFilter = ({ filter, options, selected, onChange }: FilterControlProps) => (
  <div className={styles.options}>
    <OptionButtons
      options={options}
      selected={selected}
      onClick={value => onChange(value, !(filter.multiple && selected.includes(value)))}
    />
  </div>
)
