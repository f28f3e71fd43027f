import type { ReactNode } from 'react'
import styles from './InputRow.module.css'

/** Sets short fields side by side, as far as there is room. */
export const InputRow = ({ children }: { children: ReactNode }) => (
  <div className={styles.row}>{children}</div>
)
