import { MultiCardSelect } from '@/components/molecules/MultiCardSelect/MultiCardSelect'
import type { FilterControlProps } from './FilterControlProps'

export const CardsFilter = ({ filter, selected, onChange }: FilterControlProps) => (
  <MultiCardSelect
    // All of them, whatever makes sense now: no card moves away under the finger.
    options={filter.options ?? []}
    values={selected}
    isMultiple={filter.multiple ?? false}
    preventUnselect={filter.preventUnselect}
    columns={filter.columns}
    columnWidth={filter.columnWidth}
    labelSeeMore={filter.seeMoreLabel}
    labelSeeLess={filter.seeLessLabel}
    name={filter.name}
    onChange={({ value, isSelected }) => onChange(value, isSelected)}
  />
)
