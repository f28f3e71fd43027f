import { lazy, Suspense } from 'react'
import styles from './Calendar.module.css'
import type { CalendarViewProps } from './CalendarView'

const CalendarView = lazy(() => import('./CalendarView'))

/** The app's month calendar. It keeps its size while it loads and in every month. */
export const Calendar = (props: CalendarViewProps) => (
  <div className={styles.calendar}>
    <Suspense>
      <CalendarView {...props} />
    </Suspense>
  </div>
)
