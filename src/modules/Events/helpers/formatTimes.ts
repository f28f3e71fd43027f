import type { Label } from '@/helpers/languages/types'
import type { EventItem } from '../types/EventItem'

/** In every language as English writes it. */
const { format } = new Intl.DateTimeFormat('en-US', { hour: 'numeric', minute: '2-digit' })

/** Such as "From: 2:06 PM to: 3:00 PM". */
export const formatTimes = ({ startDate, endDate }: EventItem, label: Label) =>
  [
    startDate &&
      label('from (followed by a date, or date and time)', {
        textTransform: 'capitalize',
        end: 'colon',
      }) + format(new Date(startDate)),
    endDate &&
      label('to (followed by a date, or date and time)', { end: 'colon' }) +
        format(new Date(endDate)),
  ]
    .filter(Boolean)
    .join(' ')
