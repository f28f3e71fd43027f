import clsx from 'clsx'
import { type ReactNode, useId } from 'react'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { useModalDialog } from '@/components/hooks/useModalDialog'
import styles from './Alert.module.css'

interface AlertButton {
  text: string
  handler?: () => void
  /** Leaves it to the handler to close the alert. */
  staysOpen?: boolean
  loading?: boolean
  /** Takes something away for good. It comes last, and another answer is the strong one. */
  destroys?: boolean
}

export interface AlertProps {
  isOpen: boolean
  header: ReactNode
  /** Each text of a list stands on a line of its own. */
  message?: string | string[]
  /** Each closes the alert, unless it says otherwise; the last one is the answer that most people want. */
  buttons: (string | AlertButton)[]
  /** Called however the alert was closed. */
  onDidDismiss: () => void
  className?: string
  children?: ReactNode
}

export const Alert = ({
  isOpen,
  header,
  message = [],
  buttons,
  onDidDismiss,
  className,
  children,
}: AlertProps) => {
  const id = useId()
  const dialog = useModalDialog(isOpen)

  const answers = buttons.map(
    (button): AlertButton => (typeof button === 'string' ? { text: button } : button),
  )
  const strongest = answers.findLast(({ destroys }) => !destroys)

  return (
    <dialog
      ref={dialog}
      role="alertdialog"
      aria-labelledby={`${id}-header`}
      aria-describedby={`${id}-message`}
      className={clsx(styles.alert, className)}
      onClose={onDidDismiss}
    >
      <div className={styles.content}>
        <h2 id={`${id}-header`} className="headlineXS">
          {header}
        </h2>
        <div id={`${id}-message`} className="bodyMDefault">
          {[message].flat().map((line, index) => (
            <p key={index}>{line}</p>
          ))}
        </div>
        {children}
        <div className={styles.buttons}>
          {answers.map(answer => (
            <Button
              key={answer.text}
              look={answer === strongest ? ButtonLook.PRIMARY : ButtonLook.SECONDARY_INLINE}
              loading={answer.loading}
              onClick={() => {
                if (!answer.staysOpen) dialog.current?.close()
                answer.handler?.()
              }}
            >
              {answer.text}
            </Button>
          ))}
        </div>
      </div>
    </dialog>
  )
}
