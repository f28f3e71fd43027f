import { formatDay } from '@/helpers/dates/formatDay'
import { parseLocalDate } from '@/helpers/dates/parseLocalDate'
import type { StayItem } from '../types/StayItem'

/** The day of the departure still belongs to the stay. */
export const isPastStay = ({ departureDateLocal }: StayItem, today: string) =>
  departureDateLocal !== undefined && formatDay(parseLocalDate(departureDateLocal)) < today
