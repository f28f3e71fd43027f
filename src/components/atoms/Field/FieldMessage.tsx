import clsx from 'clsx'
import styles from './FieldMessage.module.css'
import type { FieldState } from './getFieldClass'

interface FieldMessageProps extends Pick<FieldState, 'isValid' | 'hasError'> {
  id: string
  text?: string
}

/** Always on the page, since a screen reader speaks only of changes in what was there before. */
export const FieldMessage = ({ id, text, isValid, hasError }: FieldMessageProps) => (
  <div
    id={id}
    aria-live="polite"
    className={clsx(
      'bodySDefault',
      styles.message,
      isValid && styles.valid,
      hasError && styles.invalid,
    )}
  >
    {text}
  </div>
)
