/*
 * Fits the month calendar of react-calendar to the app: its icons, labels, language, weekday
 * headings and arrow keys. The `locale` prop goes before the language of the app, and both pass
 * through `toLocale`. The caller's settings come after the defaults and can replace them, but
 * before the arrow keys, locale, class and `onChange`, which they can't. The props that would
 * clash with these are left out of the type.
 */
import MonthCalendar, { type CalendarProps } from 'react-calendar'
import { CalendarNextIcon } from '@/components/atoms/Icons/CalendarNextIcon'
import { CalendarPreviousIcon } from '@/components/atoms/Icons/CalendarPreviousIcon'
import { toLocale } from '@/helpers/dates/toLocale'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import styles from './CalendarView.module.css'
import { useArrowKeys } from './useArrowKeys'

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

/**
 * `getWeekInfo` counts from Monday as 1 to Sunday as 7, unlike `getDay`, where Sunday is 0.
 */
const sunday = 7

/** The kind of calendar whose weeks begin as in the country; not every browser knows. */
const getWeekStart = (locale: string) => {
  // Where the browser lacks the method the result is undefined, and react-calendar chooses by the
  // locale itself.
  const start = new Intl.Locale(locale).getWeekInfo?.().firstDay
  if (start) return start === sunday ? 'gregory' : 'iso8601'
}

const fewestInitials = 4
/**
 * Any seven days in a row hold each weekday once; the order doesn't matter for counting initials.
 */
const week = Array.from({ length: 7 }, (_, index) => new Date(2023, 0, index + 1))

const write = (locale: string | undefined, day: Date) =>
  day.toLocaleDateString(locale, { weekday: 'short' })
const writeInitial = (locale: string | undefined, day: Date) =>
  write(locale, day).charAt(0).toLocaleUpperCase(locale)

/** The heading of a weekday: its first letter, or its short name where most days begin alike. */
const writeWeekday = (locale: string | undefined, day: Date) => {
  // English gives S, M, T, W and F, five and so enough for letters. Vietnamese gives just T and C,
  // fewer than four, so "Thứ 2" is written out.
  const initials = new Set(week.map(other => writeInitial(locale, other)))
  return initials.size < fewestInitials ? write(locale, day) : writeInitial(locale, day)
}

/**
 * The calendar's type also allows a range or null as a value; `onChange` passes on single dates
 * alone.
 */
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
