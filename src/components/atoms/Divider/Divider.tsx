/*
 * Draws a dividing line. It is a `separator` only when empty, since screen readers may skip what
 * is inside that role.
 */
import clsx from 'clsx'
import type { ReactNode } from 'react'
import styles from './Divider.module.css'

interface DividerProps {
  /** Interrupts the line in its middle. */
  children?: ReactNode
  className?: string
}

export const Divider = ({ children, className }: DividerProps) => (
  <div role={children ? undefined : 'separator'} className={clsx(styles.divider, className)}>
    {children}
  </div>
)
