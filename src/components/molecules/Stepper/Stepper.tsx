/*
 * Renders numbered steps in order and derives each one's state from the position of the current
 * step. Steps before it become links, while the current and later ones are plain text, so nobody
 * can jump ahead.
 */
import clsx from 'clsx'
import { Link } from 'wouter'
import styles from './Stepper.module.css'

export interface StepperStep {
  /**
   * Also the React key, so it has to differ between steps.
   */
  path: string
  title?: string
  current: boolean
}

interface StepperProps {
  steps: StepperStep[]
  /** A row at every width, without the titles. */
  horizontalOnly?: boolean
}

/** Shows how far a task has come; the completed steps lead back to their pages. */
export const Stepper = ({ steps, horizontalOnly }: StepperProps) => {
  // The first match counts; -1 means that no step is current.
  const current = steps.findIndex(step => step.current)
  // With three steps and index 1 current, 0 is completed, 1 active and 2 still to come. With none
  // current, all three are completed.
  const isCompleted = (index: number) => current < 0 || index < current

  return (
    <ol className={clsx('captionDefault', styles.stepper, !horizontalOnly && styles.withTitles)}>
      {steps.map(({ path, title }, index) => {
        const content = (
          <>
            <span className={styles.counter}>{index + 1}</span>
            <span className={styles.title}>{title}</span>
          </>
        )
        return isCompleted(index) ? (
          <li key={path} className={clsx(styles.item, styles.completed)}>
            <Link to={path} className={styles.step}>
              {content}
            </Link>
          </li>
        ) : (
          <li
            key={path}
            className={clsx(styles.item, index === current && styles.active)}
            aria-current={index === current ? 'step' : undefined}
          >
            <span className={styles.step}>{content}</span>
          </li>
        )
      })}
    </ol>
  )
}
