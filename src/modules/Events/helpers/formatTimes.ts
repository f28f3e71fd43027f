import type { Label } from '@/helpers/languages/types'
import type { EventItem } from '../types/EventItem'

/** In every language as English writes it. */
const { format } = new Intl.DateTimeFormat('en-US', { hour: 'numeric', minute: '2-digit' })

/** No line ends between an hour and its "AM". */
const write = (date: string) => format(new Date(date)).replace(/\s/, '\u00a0')

/** Such as "From: 2:06 PM to: 3:00 PM". */
export const formatTimes = ({ startDate, endDate }: EventItem, label: Label) =>
  [
    startDate &&
      label('from (followed by a date, or date and time)', {
        textTransform: 'capitalize',
        end: 'colon',
      }) + write(startDate),
    endDate &&
      label('to (followed by a date, or date and time)', { end: 'colon' }) + write(endDate),
  ]
    .filter(Boolean)
    .join(' ')
