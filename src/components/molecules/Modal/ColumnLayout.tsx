import type { ReactNode } from 'react'
import styles from './ColumnLayout.module.css'

interface ColumnLayoutProps {
  image?: ReactNode
  children?: ReactNode
}

/** A text column of a dialog, with room for a picture that stays in view beside it. */
export const ColumnLayout = ({ image, children }: ColumnLayoutProps) => (
  <div className={styles.columns}>
    <div className={`bodySDefault ${styles.text}`}>{children}</div>
    {image && <div className={styles.image}>{image}</div>}
  </div>
)
