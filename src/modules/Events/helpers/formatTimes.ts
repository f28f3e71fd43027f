import type { Label } from '@/helpers/languages/types'
import type { EventItem } from '../types/EventItem'
import { getSpan } from './getSpan'

/** In every language as English writes it. */
const { format } = new Intl.DateTimeFormat('en-US', { hour: 'numeric', minute: '2-digit' })

/** No line ends between an hour and its "AM". */
const write = (date: Date) => format(date).replace(/\s/, '\u00a0')

/** Such as "From: 2:06 PM to: 3:00 PM". */
export const formatTimes = (event: EventItem, label: Label) => {
  const { start, end } = getSpan(event)
  return [
    start &&
      label('from (followed by a date, or date and time)', {
        textTransform: 'capitalize',
        end: 'colon',
      }) + write(start),
    end && label('to (followed by a date, or date and time)', { end: 'colon' }) + write(end),
  ]
    .filter(Boolean)
    .join(' ')
}
