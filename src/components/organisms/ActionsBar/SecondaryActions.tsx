/*
 * Lays out a few lesser actions in a strip and refuses more than it has room for.
 */
import clsx from 'clsx'
import { Children, type ReactNode } from 'react'
import styles from './SecondaryActions.module.css'

interface SecondaryActionsProps {
  /** At most three, usually tertiary buttons with an icon. */
  children?: ReactNode
  /**
   * Goes to the inner strip, not to the box around it.
   */
  className?: string
}

export const SecondaryActions = ({ children, className }: SecondaryActionsProps) => {
  // `null` and `false` count too, so a child left out by a condition still takes a place.
  if (Children.count(children) > 3) throw new Error('Component accepts max 3 children')
  return (
    <div className={styles.size}>
      <div className={clsx(styles.strip, className)}>{children}</div>
    </div>
  )
}
