import clsx from 'clsx'
import { useEffect, useEffectEvent } from 'react'
import { EllipsisIcon } from '@/components/atoms/Icons/EllipsisIcon'
import { useSyncedState } from '@/components/hooks/useSyncedState'
import { useToggle } from '@/components/hooks/useToggle'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import styles from './MultiCardSelect.module.css'
import { type CardOption, OptionCard } from './OptionCard'

export interface CardSelection {
  /** The option that was tapped. */
  value: string
  isSelected: boolean
  allSelected: string[]
}

export interface MultiCardSelectProps {
  options: CardOption[]
  onChange: (selection: CardSelection) => void
  isMultiple?: boolean
  values?: string[]
  isBoldLabel?: boolean
  columns?: number
  /** The width of a column as a grid takes it. */
  columnWidth?: string
  /** From this number of options on, the last of them wait behind "See more". */
  reducedViewItemCount?: number
  labelSeeMore?: string
  labelSeeLess?: string
  /** Reports the given values at the start, for callers that keep none of their own. */
  selectOnLoad?: boolean
  /** A single choice can be changed, but not taken back; the only option chooses itself. */
  preventUnselect?: boolean
  iconOnTheLeft?: boolean
  /** Says to screen readers what there is more of. */
  name?: string
}

export const MultiCardSelect = withModuleLang()(
  ({
    options,
    onChange,
    isMultiple = true,
    values = [],
    isBoldLabel = true,
    columns = 3,
    columnWidth = 'minmax(0, 1fr)',
    reducedViewItemCount = 5,
    label,
    labelSeeMore = label('See more'),
    labelSeeLess = label('See less'),
    selectOnLoad = false,
    preventUnselect = false,
    iconOnTheLeft = false,
    name,
  }: MultiCardSelectProps & LangProps) => {
    const [selected, setSelected] = useSyncedState(values)
    const { state: isExpanded, toggle } = useToggle()
    const isReducible = options.length >= reducedViewItemCount
    const reducedCount = isReducible ? reducedViewItemCount - 1 : options.length

    const choose = (value: string) => {
      const others = isMultiple ? selected.filter(other => other !== value) : []
      const isKept = !selected.includes(value) || (preventUnselect && !isMultiple)
      const allSelected = isKept ? [...others, value] : others
      setSelected(allSelected)
      onChange({ value, isSelected: isKept, allSelected })
    }

    const reportGiven = useEffectEvent(() => {
      for (const value of values) onChange({ value, isSelected: true, allSelected: values })
    })
    useEffect(() => {
      if (selectOnLoad) reportGiven()
    }, [selectOnLoad])

    const chooseOnly = useEffectEvent(choose)
    const onlyOption = options.length === 1 ? options[0]?.value : undefined
    const mustChoose = preventUnselect && !selected.some(Boolean)
    useEffect(() => {
      if (mustChoose && onlyOption) chooseOnly(onlyOption)
    }, [mustChoose, onlyOption])

    return (
      <div
        className={styles.cards}
        style={{ gridTemplateColumns: `repeat(${columns}, ${columnWidth})` }}
      >
        {options.slice(0, isExpanded ? undefined : reducedCount).map((option, index) => (
          <OptionCard
            key={option.value}
            {...option}
            isSelected={selected.includes(option.value)}
            isBold={isBoldLabel}
            isRow={iconOnTheLeft}
            hasFocusFirst={index === reducedCount}
            onClick={() => choose(option.value)}
          />
        ))}
        {isReducible && (
          <button
            type="button"
            aria-expanded={isExpanded}
            className={clsx('bodySBold', styles.toggle)}
            onClick={toggle}
          >
            {!isExpanded && <EllipsisIcon />}
            {isExpanded ? labelSeeLess : labelSeeMore}
            {name && <span className="sr-only"> {name}</span>}
          </button>
        )}
      </div>
    )
  },
)
