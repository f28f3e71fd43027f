/*
 * Draws a counter whose quantity belongs to the parent: clicks call the handlers, and the number
 * changes only when a new `qty` arrives. The parts depend on the props, as a missing handler
 * removes its button. An alert from the parent can be shown along with it.
 */
import clsx from 'clsx'
import { MinusSignIcon } from '@/components/atoms/Icons/MinusSignIcon'
import { PlusSignIcon } from '@/components/atoms/Icons/PlusSignIcon'
import { Alert } from '@/components/molecules/Alert/Alert'
import type { AlertPopup } from '@/components/molecules/Alert/AlertPopup'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import styles from './QtySetter.module.css'

interface QtySetterProps {
  /** Of what is counted, for those who listen. */
  name: string
  /**
   * At 0 or undefined the minus is gone and the number is blank, but its live region stays in
   * place so that a later change can be announced.
   */
  qty?: number
  increment?: () => void
  decrement?: () => void
  /** Only the look: the handlers decide what a click does. */
  canIncrement?: boolean
  canDecrement?: boolean
  /**
   * Turns the plus neutral without the native attribute, so that it still receives the clicks
   * meant for `disableFunc`. The minus keeps working.
   */
  disabled?: boolean
  /** Nothing can be changed now. */
  isLocked?: boolean
  /** Takes the clicks on the plus while the control is disabled, to say why. */
  disableFunc?: () => void
  /**
   * The alert is open for as long as this is given, so the parent has to take it away in
   * `dismiss`.
   */
  userAlert?: AlertPopup
}

export const QtySetter = withModuleLang()(
  ({
    name,
    qty,
    increment,
    decrement,
    canIncrement = true,
    canDecrement = true,
    disabled,
    disableFunc,
    isLocked,
    userAlert,
    label,
  }: QtySetterProps & LangProps) => (
    <fieldset aria-label={name} disabled={isLocked} className={styles.setter}>
      {!!qty && decrement && (
        <button
          type="button"
          className={clsx(!canDecrement && styles.neutral)}
          aria-label={label('remove one')}
          onClick={decrement}
        >
          <MinusSignIcon />
        </button>
      )}
      <span className="bodySBold" aria-live="polite">
        {qty || ''}
      </span>
      {increment && (
        <button
          type="button"
          className={clsx((disabled || !canIncrement) && styles.neutral)}
          aria-label={label('add one')}
          onClick={disabled ? disableFunc : increment}
        >
          <PlusSignIcon />
        </button>
      )}
      {userAlert && (
        <Alert
          isOpen
          className="popup-warning"
          header={userAlert.header}
          message={userAlert.body}
          buttons={userAlert.buttons}
          onDidDismiss={userAlert.dismiss}
        />
      )}
    </fieldset>
  ),
)
