import type { Label } from '@/helpers/languages/types'
import type { EventItem } from '../types/EventItem'
import { getSpan } from './getSpan'

/** In every language as English writes it. */
const { format } = new Intl.DateTimeFormat('en-US', { hour: 'numeric', minute: '2-digit' })

/** Such as "From: 2:06 PM" and "to: 3:00 PM". */
export const formatTimes = (event: EventItem, label: Label) => {
  const { start, end } = getSpan(event)
  const from = label('from (followed by a date, or date and time)', {
    textTransform: 'capitalize',
    end: 'colon',
  })
  const to = label('to (followed by a date, or date and time)', { end: 'colon' })
  return [start ? from + format(start) : [], end ? to + format(end) : []].flat()
}
