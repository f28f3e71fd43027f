/*
 * Adds movement by arrow keys to react-calendar, as props to spread on it. A key press on a day is
 * turned into a date, the next day that can be chosen is looked up, its month is shown and its
 * tile gets the focus. The shown month is state here, shared with the calendar's own arrows
 * through `onActiveStartDateChange`.
 */
import { useRef, useState } from 'react'
import type { CalendarProps } from 'react-calendar'
import { flushSync } from 'react-dom'
import { formatDay } from '@/helpers/dates/formatDay'
import { completeView } from './completeView'

type Limits = Pick<CalendarProps, 'minDate' | 'maxDate' | 'tileDisabled'>

const steps: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1, ArrowUp: -7, ArrowDown: 7 }
const day = '.react-calendar__month-view__days__day'
const dayOfMonth = `${day}:not(${day}--neighboringMonth)`

/** The arrow keys lead from day to day, past those that can't be chosen, and into other months. */
export const useArrowKeys = ({ minDate, maxDate, tileDisabled }: Limits) => {
  const calendar = useRef<{ activeStartDate: Date }>(null)
  // Null leaves the first month to the calendar.
  const [month, setMonth] = useState<Date | null>(null)

  const canBeChosen = (date: Date) =>
    (!minDate || formatDay(date) >= formatDay(minDate)) &&
    (!maxDate || formatDay(date) <= formatDay(maxDate)) &&
    !tileDisabled?.({ date, view: 'month', activeStartDate: date })

  const move = (view: HTMLElement, event: KeyboardEvent) => {
    const step = steps[event.key]
    const days = [...view.querySelectorAll(day)]
    const place = days.indexOf(event.target as Element)
    // Other keys, and targets that aren't days, such as the arrows of the bar, keep what the
    // browser does with them.
    if (!step || place < 0 || !calendar.current) return
    event.preventDefault()

    const shown = calendar.current.activeStartDate
    // The days of the month before come first. If three of them lead, `first` is 3 and the tile at
    // place 29 is day 29 - 3 + 1 = 27.
    const first = days.findIndex(element => element.matches(dayOfMonth))
    // `Date` carries over the ends of months: February 24 plus 7 is February 31, which becomes
    // March 3.
    const getDate = (count: number) =>
      new Date(shown.getFullYear(), shown.getMonth(), place - first + 1 + count * step)
    // The limit of 62 steps ends the search when no day can be chosen; the focus then stays where
    // it is.
    const next = Array.from({ length: 62 }, (_, index) => getDate(index + 1)).find(canBeChosen)
    if (!next) return
    // The tiles of the new month have to be in the page before the next line looks for them.
    flushSync(() => setMonth(new Date(next.getFullYear(), next.getMonth())))
    view.querySelectorAll<HTMLElement>(dayOfMonth)[next.getDate() - 1]?.focus()
  }

  return {
    ref: calendar,
    // A new function in every render, so React calls it again with the element: the marks of
    // `completeView` are renewed and the handler knows the current limits.
    inputRef: (view: HTMLElement | null) => {
      if (!view) return
      // Assigned and not added as a listener, so it replaces the one of the render before.
      view.onkeydown = event => move(view, event)
      completeView(view)
    },
    activeStartDate: month ?? undefined,
    onActiveStartDateChange: (change: { activeStartDate: Date | null }) =>
      setMonth(change.activeStartDate),
  }
}
