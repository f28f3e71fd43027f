import clsx from 'clsx'
import { CheckIcon } from '@/components/atoms/Icons/CheckIcon'
import styles from './Viewfinder.module.css'

/** Shows where to hold a code, and that it has been read. */
export const Viewfinder = ({ isDone }: { isDone?: boolean }) => (
  <div aria-hidden="true" className={clsx(styles.viewfinder, isDone && styles.done)}>
    <CheckIcon />
  </div>
)
