/*
 * Counts up and down within optional limits and keeps its own quantity, seeded from `value`. Both
 * buttons go through `change`, which moves the focus if needed, stores the new count and then
 * reports it. Limits are checked in the click handlers, because the buttons are marked with
 * `aria-disabled` and so still receive clicks.
 */
import clsx from 'clsx'
import { type MouseEvent, useRef } from 'react'
import { MinusSignIcon } from '@/components/atoms/Icons/MinusSignIcon'
import { PlusSignIcon } from '@/components/atoms/Icons/PlusSignIcon'
import { useSyncedState } from '@/components/hooks/useSyncedState'
import styles from './QuantitySetter.module.css'

export interface QuantitySetterProps {
  value?: number | string
  min?: number
  max?: number
  /**
   * Gets the new count; `increment` and `decrement` follow it without arguments.
   */
  onChange?: (event: MouseEvent, change: { quantity: number }) => void
  increment?: () => void
  decrement?: () => void
  displayInline?: boolean
  displayBig?: boolean
  /** Shows what the page says, whatever was clicked. */
  showOnlyParentValue?: boolean
  disableDecrement?: boolean
  disableIncrement?: boolean
  /** Ignores clicks while the buttons look as always. */
  preventCallback?: boolean
  /** Leaves only the plus button at the minimum. */
  showDecrementAtMinQuantity?: boolean
  itemName: string
  increaseLabel: string
  decreaseLabel: string
}

export const QuantitySetter = ({
  value = 0,
  min,
  max,
  onChange,
  increment,
  decrement,
  displayInline,
  displayBig,
  showOnlyParentValue,
  disableDecrement,
  disableIncrement,
  preventCallback,
  showDecrementAtMinQuantity,
  itemName,
  increaseLabel,
  decreaseLabel,
}: QuantitySetterProps) => {
  // Text is read up to its first non-digit and anything unreadable counts as 0: '12' gives 12,
  // '3.7' gives 3, 'abc' gives 0.
  const given = Number.parseInt(`${value}`, 10) || 0
  const [quantity, setQuantity] = useSyncedState(given)
  const plus = useRef<HTMLButtonElement>(null)
  // With the flag set and no `min`, a count of 1 keeps the minus and 0 removes it. The number goes
  // with it.
  const hasMinus = (count: number) => !showDecrementAtMinQuantity || count > (min ?? 0)
  // Limits are inclusive, and a missing one leaves that side open.
  const canDecrease = !disableDecrement && (min === undefined || quantity > min)
  const canIncrease = !disableIncrement && (max === undefined || quantity < max)

  const change = (event: MouseEvent, next: number, report?: () => void) => {
    if (preventCallback) return
    // The minus is about to vanish; the focus moves while it still exists, or it would be lost
    // with the button.
    if (!hasMinus(next)) plus.current?.focus()
    // Stored even under `showOnlyParentValue`: at a value of 3, a click on the plus reports 4
    // while 3 stays on display.
    setQuantity(next)
    onChange?.(event, { quantity: next })
    report?.()
  }

  return (
    <div className={clsx(styles.setter, displayInline && styles.inline, displayBig && styles.big)}>
      {hasMinus(quantity) && (
        <>
          <button
            type="button"
            aria-label={`${itemName} - ${decreaseLabel}`}
            aria-disabled={!canDecrease}
            tabIndex={canDecrease ? undefined : -1}
            onClick={event => canDecrease && change(event, quantity - 1, decrement)}
          >
            <MinusSignIcon />
          </button>
          <span className={styles.quantity}>{showOnlyParentValue ? given : quantity}</span>
        </>
      )}
      <button
        ref={plus}
        type="button"
        aria-label={`${itemName} - ${increaseLabel}`}
        aria-disabled={!canIncrease}
        tabIndex={canIncrease ? undefined : -1}
        onClick={event => canIncrease && change(event, quantity + 1, increment)}
      >
        <PlusSignIcon />
      </button>
    </div>
  )
}
