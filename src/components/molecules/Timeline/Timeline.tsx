/*
 * Lists steps in the order given, with a check mark on each completed one. The last completed step
 * is marked as the current one for screen readers.
 */
import clsx from 'clsx'
import type { ReactNode } from 'react'
import { CheckSmallIcon } from '@/components/atoms/Icons/CheckSmallIcon'
import styles from './Timeline.module.css'

interface TimelineProps {
  /**
   * The date is shown as it comes, so it may be text, markup or null, which leaves its line empty.
   */
  items?: { name: string; date: ReactNode; isComplete: boolean }[]
}

/** The steps of something that takes its time, and how far it has come. */
export const Timeline = ({ items = [] }: TimelineProps) => {
  // Undefined when nothing is complete, so no item matches. The match is by object identity, not
  // by name.
  const latest = items.findLast(({ isComplete }) => isComplete)
  return (
    <ol className={styles.timeline}>
      {items.map((item, index) => (
        <li
          key={index}
          aria-current={item === latest ? 'step' : undefined}
          className={clsx(styles.item, item.isComplete && styles.complete)}
        >
          <span className={styles.marker}>{item.isComplete && <CheckSmallIcon />}</span>
          <div>
            <div className="bodySBold">{item.name}</div>
            <div className="bodySDefault">{item.date}</div>
          </div>
        </li>
      ))}
    </ol>
  )
}
