import clsx from 'clsx'
import { EllipsisIcon } from '@/components/atoms/Icons/EllipsisIcon'
import { useToggle } from '@/components/hooks/useToggle'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import styles from './MultiCardSelect.module.css'
import { OptionCard } from './OptionCard'
import { type SelectionOptions, useSelection } from './useSelection'

declare module 'react' {
  interface CSSProperties {
    '--columns'?: string
  }
}

export interface MultiCardSelectProps extends SelectionOptions {
  isBoldLabel?: boolean
  iconOnTheLeft?: boolean
  columns?: number
  /** The width of a column as a grid takes it. */
  columnWidth?: string
  /** From this number of options on, the last of them wait behind "See more". */
  reducedViewItemCount?: number
  labelSeeMore?: string
  labelSeeLess?: string
  /** Says to screen readers what there is more of. */
  name?: string
}

/** A grid of cards from which people choose one option or several. */
export const MultiCardSelect = withModuleLang()(
  ({
    isBoldLabel = true,
    iconOnTheLeft = false,
    columns = 3,
    columnWidth = 'minmax(0, 1fr)',
    reducedViewItemCount = 5,
    label,
    labelSeeMore = label('See more'),
    labelSeeLess = label('See less'),
    name,
    ...selection
  }: MultiCardSelectProps & LangProps) => {
    const { options } = selection
    const { selected, choose } = useSelection(selection)
    const { state: isExpanded, toggle } = useToggle()
    const reducedCount = reducedViewItemCount - 1
    // What is chosen can always be seen.
    const reduced = options.filter(
      ({ value }, index) => index < reducedCount || selected.includes(value),
    )

    return (
      <div className={styles.cards} style={{ '--columns': `repeat(${columns}, ${columnWidth})` }}>
        {(isExpanded ? options : reduced).map((option, index) => (
          <OptionCard
            key={option.value}
            {...option}
            isSelected={selected.includes(option.value)}
            isBold={isBoldLabel}
            isRow={iconOnTheLeft}
            hasFocusFirst={isExpanded && index === reducedCount}
            onClick={() => choose(option.value)}
          />
        ))}
        {reduced.length < options.length && (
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
