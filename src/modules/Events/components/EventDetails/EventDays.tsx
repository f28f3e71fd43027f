import { Calendar } from '@/components/molecules/Calendar/Calendar'
import { Modal } from '@/components/molecules/Modal/Modal'
import { formatDay } from '@/helpers/dates/formatDay'
import { parseLocalDate } from '@/helpers/dates/parseLocalDate'
import type { Label } from '@/helpers/languages/types'
import { getNextOccurrence } from '../../helpers/getNextOccurrence'
import type { EventItem } from '../../types/EventItem'

interface EventDaysProps {
  event: EventItem
  isOpen: boolean
  onDismiss: () => void
  /** Without it the days are only there to be seen. */
  onPick?: (day: string) => void
  label: Label
  languageCode: string
}

/** The days of an event, in a calendar. */
export const EventDays = ({
  event,
  isOpen,
  onDismiss,
  onPick,
  label,
  languageCode,
}: EventDaysProps) => {
  const next = getNextOccurrence(event)
  return (
    <Modal
      isOpen={isOpen}
      title={label('calendar', { textTransform: 'capitalize' })}
      onDismiss={onDismiss}
    >
      <Calendar
        value={null}
        locale={languageCode}
        minDetail="month"
        // Where people are ahead of the site, its day begins on the next one of theirs.
        minDate={next && parseLocalDate(next.day)}
        tileDisabled={({ date }) => !event.eventDates.includes(formatDay(date))}
        tileClassName={({ date }) =>
          event.isUserInterested && event.eventDates.includes(formatDay(date))
            ? 'highlighted'
            : null
        }
        onChange={date => onPick?.(formatDay(date))}
      />
    </Modal>
  )
}
