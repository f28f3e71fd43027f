import clsx from 'clsx'
import styles from './FieldMessage.module.css'

export interface FieldMessageProps {
  id: string
  text?: string
  look?: 'valid' | 'invalid'
}

/** Always on the page, since a screen reader speaks only of changes in what was there before. */
export const FieldMessage = ({ id, text, look }: FieldMessageProps) => (
  <div
    id={id}
    aria-live="polite"
    className={clsx('bodySDefault', styles.message, look && styles[look])}
  >
    {text}
  </div>
)
