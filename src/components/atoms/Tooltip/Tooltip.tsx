import type { ReactNode } from 'react'
import styles from './Tooltip.module.css'

interface TooltipProps {
  id: string
  content: ReactNode
  /** What one taps to read the content, usually an icon. */
  children: ReactNode
}

export const Tooltip = ({ id, content, children }: TooltipProps) => (
  <>
    <button type="button" popoverTarget={id} aria-labelledby={id} className={styles.trigger}>
      {children}
    </button>
    <span id={id} popover="auto" className={`bodySDefault ${styles.content}`}>
      {content}
    </span>
  </>
)
