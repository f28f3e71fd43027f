import { getDayAfter } from '@/helpers/dates/getDayAfter'
import { parseLocalDate } from '@/helpers/dates/parseLocalDate'
import type { StayItem } from '../types/StayItem'

/** The day of the departure still belongs to the stay. */
export const isPastStay = ({ departureDateLocal }: StayItem) =>
  departureDateLocal !== undefined && parseLocalDate(departureDateLocal) < getDayAfter(0)
