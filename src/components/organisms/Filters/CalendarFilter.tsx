/*
 * Lets one day be chosen, either by a button for a usual day or from a calendar in a dialog. Both
 * ways hand the value to the same handler; all that is kept here is whether the dialog is open.
 * The chosen value decides which button stands out: that of its option, or the calendar button
 * when no option has it.
 */
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { ButtonSize } from '@/components/atoms/Button/ButtonSize'
import { CalendarIcon } from '@/components/atoms/Icons/CalendarIcon'
import { useToggle } from '@/components/hooks/useToggle'
import { Calendar } from '@/components/molecules/Calendar/Calendar'
import { Modal } from '@/components/molecules/Modal/Modal'
import { OptionButtons } from '@/components/molecules/OptionButtons/OptionButtons'
import { formatDateWithWeekday } from '@/helpers/dates/formatDateWithWeekday'
import { formatDay } from '@/helpers/dates/formatDay'
import { parseLocalDate } from '@/helpers/dates/parseLocalDate'
import { capitalize } from '@/helpers/languages/capitalize'
import type { FilterControlProps } from './FilterControlProps'
import styles from './Filters.module.css'

/** Some usual days as buttons, and a calendar for all others. */
export const CalendarFilter = ({
  filter: { minDate, maxDate, tileDisabled, tileClassName },
  options,
  selected,
  label,
  languageCode,
  onDayChange,
}: FilterControlProps) => {
  const { state: isOpen, toggleOn: open, toggleOff: close } = useToggle()
  // Without a handler for days there is nothing to choose with. The check stands after the hook,
  // which must run in every render.
  if (!onDayChange) return null

  const [value] = selected
  // Without a value the calendar gets today. An option's value such as 'all' need not be a date,
  // hence the check for NaN below.
  const date = value ? parseLocalDate(value) : new Date()
  // With the options 'all' and '2023-02-10', the value '2023-02-14' is another day: the calendar
  // button then shows the date, which also names it, so its aria-label is left out.
  const isOtherDay = value && !options.some(option => selected.includes(option.value))
  const title = label('calendar', capitalize)

  return (
    <div className={styles.options}>
      <Button
        size={ButtonSize.SMALL}
        look={isOtherDay ? ButtonLook.PRIMARY : ButtonLook.SECONDARY_INLINE}
        affix={CalendarIcon}
        contentCenterAlign
        className={styles.calendarButton}
        aria-label={isOtherDay ? undefined : title}
        aria-haspopup="dialog"
        onClick={open}
      >
        {isOtherDay && formatDateWithWeekday(date, languageCode)}
      </Button>
      <OptionButtons options={options} selected={selected} onClick={onDayChange} />
      <Modal id="calendar_modal" isOpen={isOpen} title={title} onDismiss={close}>
        <Calendar
          value={Number.isNaN(date.getTime()) ? null : date}
          minDetail="month"
          minDate={minDate}
          maxDate={maxDate}
          tileDisabled={tileDisabled}
          tileClassName={tileClassName}
          locale={languageCode}
          onChange={day => {
            onDayChange(formatDay(day))
            close()
          }}
        />
      </Modal>
    </div>
  )
}
