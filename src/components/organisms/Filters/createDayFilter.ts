/*
 * Builds a calendar filter whose values are days as formatDay writes them, with today and tomorrow
 * as ready options.
 */
import { formatDay } from '@/helpers/dates/formatDay'
import { getDayAfter } from '@/helpers/dates/getDayAfter'
import type { FilterDefinition } from './FilterDefinition'
import { FilterDisplayType } from './FilterDisplayType'
import { FilterPosition } from './FilterPosition'

interface DayFilterOptions extends Pick<FilterDefinition, 'id' | 'name'> {
  /** Each with its day: "2023-02-10". */
  items: { id: string; date: string }[]
  /**
   * This and tomorrow are the labels of the two options, not dates.
   */
  today: string
  tomorrow: string
}

/** Chooses one of the eleven days from today on, as menus are planned. */
export const createDayFilter = ({
  today,
  tomorrow,
  items,
  ...filter
}: DayFilterOptions): FilterDefinition => ({
  ...filter,
  position: FilterPosition.NOT_IN_MODAL,
  displayType: FilterDisplayType.CALENDAR,
  withTitle: false,
  options: [
    { value: formatDay(getDayAfter(0)), label: today, default: true },
    { value: formatDay(getDayAfter(1)), label: tomorrow },
  ],
  minDate: getDayAfter(0),
  maxDate: getDayAfter(10),
  // Days are compared as strings, so an item's date must have exactly the form that formatDay
  // gives. Without a choice the current day is worked out at each call, whereas the options and
  // limits stay as they were when the filter was created.
  apply: ([day = formatDay(new Date())]) =>
    items.filter(({ date }) => date === day).map(({ id }) => id),
})
