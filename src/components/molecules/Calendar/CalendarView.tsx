import MonthCalendar, { type CalendarProps } from 'react-calendar'
import { CalendarNextIcon } from '@/components/atoms/Icons/CalendarNextIcon'
import { CalendarPreviousIcon } from '@/components/atoms/Icons/CalendarPreviousIcon'
import { toLocale } from '@/helpers/dates/toLocale'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import styles from './CalendarView.module.css'
import { getWeekStart } from './getWeekStart'
import { useArrowKeys } from './useArrowKeys'
import { writeWeekday } from './writeWeekday'

export interface CalendarViewProps
  extends Omit<
    CalendarProps,
    | 'className'
    | 'value'
    | 'onChange'
    | 'selectRange'
    | 'activeStartDate'
    | 'onActiveStartDateChange'
  > {
  value?: Date | null
  /** Gets the chosen day as a local midnight. */
  onChange?: (day: Date) => void
}

const CalendarView = ({
  locale,
  onChange,
  label,
  languageCode,
  ...settings
}: CalendarViewProps & LangProps) => (
  <MonthCalendar
    formatShortWeekday={writeWeekday}
    calendarType={getWeekStart(toLocale(locale ?? languageCode))}
    prevLabel={<CalendarPreviousIcon />}
    prevAriaLabel={label('previous')}
    prev2Label={null}
    nextLabel={<CalendarNextIcon />}
    nextAriaLabel={label('next')}
    next2Label={null}
    navigationAriaLive="polite"
    showFixedNumberOfWeeks
    {...settings}
    {...useArrowKeys(settings)}
    locale={toLocale(locale ?? languageCode)}
    className={styles.view}
    onChange={value => value instanceof Date && onChange?.(value)}
  />
)

export default withModuleLang()(CalendarView)
