/*
 * Shows a calendar in a modal where only the days of the event's occurrences can be chosen. Every
 * tile and every click goes through the same lookup from date to occurrence, so what is enabled,
 * highlighted and picked agrees.
 */
import { Calendar } from '@/components/molecules/Calendar/Calendar'
import { Modal } from '@/components/molecules/Modal/Modal'
import { formatDay } from '@/helpers/dates/formatDay'
import { parseLocalDate } from '@/helpers/dates/parseLocalDate'
import { capitalize } from '@/helpers/languages/capitalize'
import type { Label } from '@/helpers/languages/types'
import { getNextDay } from '../../helpers/getNextDay'
import { getOccurrences, type Occurrence } from '../../helpers/getOccurrences'
import type { EventItem } from '../../types/EventItem'

interface EventDaysProps {
  event: EventItem
  isOpen: boolean
  onDismiss: () => void
  /** Without it the days are only there to be seen. */
  onPick?: (occurrence: Occurrence) => void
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
  // Without a next day both stay undefined, and the calendar gets neither a lower limit nor a
  // month to open at.
  const nextDay = getNextDay(event)
  const nextDate = nextDay === undefined ? undefined : parseLocalDate(nextDay)
  const occurrences = getOccurrences(event)
  // Compares days as text: `days` must have the form that `formatDay` gives, or no tile would
  // match and all would be disabled.
  const findAt = (date: Date) => occurrences.find(({ days }) => days.includes(formatDay(date)))
  return (
    <Modal isOpen={isOpen} title={label('calendar', capitalize)} onDismiss={onDismiss}>
      <Calendar
        value={null}
        locale={languageCode}
        minDetail="month"
        minDate={nextDate}
        defaultActiveStartDate={nextDate}
        tileDisabled={({ date }) => !findAt(date)}
        tileClassName={({ date }) =>
          event.isUserInterested && findAt(date) ? 'highlighted' : null
        }
        onChange={date => {
          // Hands over the whole occurrence, not the day: any day of one that lasts three days
          // picks the same occurrence.
          const occurrence = findAt(date)
          if (occurrence) onPick?.(occurrence)
        }}
      />
    </Modal>
  )
}
