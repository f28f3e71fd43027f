import { formatDateTimeWithWeekday } from '@/helpers/dates/formatDateTimeWithWeekday'

/** The back end writes the year 1 for what has not happened yet. */
export const isMoment = (text: string) => Date.parse(text) > 0

/** A time of the back end as people read it; empty where there is none. */
export const formatMoment = (text: string, languageCode: string) =>
  isMoment(text) ? formatDateTimeWithWeekday(new Date(text), languageCode) : ''
