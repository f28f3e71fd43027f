import { holdTogether } from '@/helpers/dates/holdTogether'
import type { Label } from '@/helpers/languages/types'
import type { EventItem } from '../types/EventItem'
import { getSpan } from './getSpan'

/** In every language as English writes it. */
const { format } = new Intl.DateTimeFormat('en-US', { hour: 'numeric', minute: '2-digit' })

/** Such as "From: 2:06 PM to: 3:00 PM". */
export const formatTimes = (event: EventItem, label: Label) => {
  const { start, end } = getSpan(event)
  return (
    [
      start &&
        label('from (followed by a date, or date and time)', {
          textTransform: 'capitalize',
          end: 'colon',
        }) + format(start),
      end && label('to (followed by a date, or date and time)', { end: 'colon' }) + format(end),
    ]
      // Each of the two times stays whole, with its word and its "AM".
      .map(text => text && holdTogether(text).replace(/\s/g, '\u00a0'))
      .filter(Boolean)
      .join(' ')
  )
}
