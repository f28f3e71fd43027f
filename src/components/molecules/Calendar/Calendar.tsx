import { RetryNotification } from '@/components/molecules/Notification/RetryNotification'
import { onDemand } from '@/helpers/modules/onDemand'
import { useOnDemand } from '@/helpers/modules/useOnDemand'
import styles from './Calendar.module.css'
import type { CalendarViewProps } from './CalendarView'

const calendarView = onDemand(() => import('./CalendarView'))

/** The app's month calendar. It keeps its size while it loads and in every month. */
export const Calendar = (props: CalendarViewProps) => {
  const { value: CalendarView, hasFailed, onRetry } = useOnDemand(calendarView)
  return (
    <div className={styles.calendar}>
      {CalendarView && <CalendarView {...props} />}
      {hasFailed && <RetryNotification onRetry={onRetry} />}
    </div>
  )
}
