import clsx from 'clsx'
import { type ReactNode, type SyntheticEvent, useId, useState } from 'react'
import { useModalDialog } from '@/components/hooks/useModalDialog'
import { ColumnLayout } from './ColumnLayout'
import styles from './Modal.module.css'
import { ModalHeader } from './ModalHeader'

export interface ModalProps {
  id?: string
  isOpen: boolean
  title?: ReactNode
  /** Stands before the title, such as a way back. */
  leftButton?: ReactNode
  contentClassName?: string
  footer?: ReactNode
  /** Called by the close button, and whenever the dialog has closed. The caller clears `isOpen`. */
  onDismiss?: () => void
  /** Whether the user may leave without an answer. */
  backdropDismiss?: boolean
  children?: ReactNode
}

/** The app's one dialog: a sheet from the bottom on phones, a box in the middle elsewhere. */
export const Modal = ({
  id,
  isOpen,
  title,
  leftButton,
  contentClassName,
  footer,
  onDismiss,
  backdropDismiss = true,
  children,
}: ModalProps) => {
  const titleId = useId()
  const dialog = useModalDialog(isOpen, backdropDismiss)
  const [isPresent, setIsPresent] = useState(isOpen)
  if (isOpen && !isPresent) setIsPresent(true)

  const handleClose = async ({ target, currentTarget }: SyntheticEvent) => {
    // React lets the event of a dialog inside this one rise.
    if (target !== currentTarget) return
    onDismiss?.()
    // The content leaves together with the dialog.
    await Promise.allSettled(dialog.current?.getAnimations().map(({ finished }) => finished) ?? [])
    setIsPresent(false)
  }

  return (
    <dialog
      ref={dialog}
      id={id}
      aria-labelledby={title ? titleId : undefined}
      className={clsx('modal', styles.modal)}
      closedby={backdropDismiss ? 'closerequest' : 'none'}
      onCancel={event => {
        if (!backdropDismiss) event.preventDefault()
      }}
      onClose={handleClose}
    >
      {isPresent && (
        <>
          {title && (
            <ModalHeader
              titleId={titleId}
              title={title}
              leftButton={leftButton}
              hasCloseButton={backdropDismiss}
              onClose={onDismiss}
            />
          )}
          <div className={clsx(styles.content, contentClassName)}>{children}</div>
          {footer && (
            <div className={styles.footer}>
              <div>{footer}</div>
            </div>
          )}
        </>
      )}
    </dialog>
  )
}
Modal.ColumnLayout = ColumnLayout
