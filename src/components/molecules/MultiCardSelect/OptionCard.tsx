/*
 * Draws one option as a toggle button, with its state in aria-pressed and in the styling. The
 * choice itself is made by the parent, which passes isSelected down and learns of taps through
 * onClick.
 */
import clsx from 'clsx'
import type { ReactNode } from 'react'
import styles from './OptionCard.module.css'

export interface CardOption {
  value: string
  label: ReactNode
  icon?: ReactNode
}

interface OptionCardProps extends CardOption {
  isSelected: boolean
  isBold: boolean
  /** The icon stands beside the label instead of above. */
  isRow: boolean
  /** Takes the focus when it appears. */
  hasFocusFirst: boolean
  onClick: () => void
}

/**
 * Stands outside the component to stay the same function: a new ref callback on each render would
 * run again and pull the focus back.
 */
const focus = (card: HTMLButtonElement | null) => card?.focus()

export const OptionCard = ({
  label,
  icon,
  isSelected,
  isBold,
  isRow,
  hasFocusFirst,
  onClick,
}: OptionCardProps) => (
  <button
    ref={hasFocusFirst ? focus : undefined}
    type="button"
    aria-pressed={isSelected}
    className={clsx(
      isBold ? 'bodySBold' : 'bodySDefault',
      styles.card,
      isRow && styles.row,
      isSelected && styles.selected,
    )}
    onClick={onClick}
  >
    {icon && (
      <span aria-hidden className={styles.icon}>
        {icon}
      </span>
    )}
    <span className={styles.label}>{label}</span>
  </button>
)
