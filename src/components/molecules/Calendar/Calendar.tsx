import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import { onDemand } from '@/helpers/modules/onDemand'
import { useOnDemand } from '@/helpers/modules/useOnDemand'
import styles from './Calendar.module.css'
import type { CalendarViewProps } from './CalendarView'

const calendarView = onDemand(() => import('./CalendarView'))

const Failure = withModuleLang()(({ onRetry, label }: LangProps & { onRetry: () => void }) => (
  <Notification
    look={NotificationLook.ERROR}
    title={label('Something went wrong')}
    actions={[{ children: label('retry', { textTransform: 'capitalize' }), onClick: onRetry }]}
  />
))

/** The app's month calendar. It keeps its size while it loads and in every month. */
export const Calendar = (props: CalendarViewProps) => {
  const { value: CalendarView, hasFailed, onRetry } = useOnDemand(calendarView)
  return (
    <div className={styles.calendar}>
      {CalendarView && <CalendarView {...props} />}
      {hasFailed && <Failure onRetry={onRetry} />}
    </div>
  )
}
