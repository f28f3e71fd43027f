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
          {buttons.map((button, index) => {
            const { text, handler, staysOpen, loading }: AlertButton =
              typeof button === 'string' ? { text: button } : button
            const isLast = index === buttons.length - 1
            return (
              <Button
                key={text}
                look={isLast ? ButtonLook.PRIMARY : ButtonLook.SECONDARY_INLINE}
                loading={loading}
                onClick={() => {
                  if (!staysOpen) dialog.current?.close()
                  handler?.()
                }}
              >
                {text}
              </Button>
            )
          })}
        </div>
      </div>
    </dialog>
  )
}
