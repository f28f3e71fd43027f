/*
 * Lets a day be picked in a calendar that opens in a modal from a button. The value belongs to the
 * parent: it comes in as a string, is turned into a `Date` for display, and a picked day goes out
 * through `toFeedbackDate`. The one state kept here is whether the calendar is open.
 */
import { useId } from 'react'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { ButtonSize } from '@/components/atoms/Button/ButtonSize'
import { FieldMessage } from '@/components/atoms/Field/FieldMessage'
import { CalendarIcon } from '@/components/atoms/Icons/CalendarIcon'
import { useToggle } from '@/components/hooks/useToggle'
import { Calendar } from '@/components/molecules/Calendar/Calendar'
import { Modal } from '@/components/molecules/Modal/Modal'
import { FormFieldWrapper } from '@/components/organisms/Form/FormFieldWrapper'
import { formatDate } from '@/helpers/dates/formatDate'
import { capitalize } from '@/helpers/languages/capitalize'
import type { Label } from '@/helpers/languages/types'
import { toFeedbackDate } from '../../helpers/toFeedbackDate'

interface DateChoiceProps {
  caption: string
  /** As the back end gets it. */
  value?: string
  error?: string
  onChange: (value: string) => void
  label: Label
  languageCode: string
}

/** Asks for the day of an experience. */
export const DateChoice = ({
  caption,
  value,
  error,
  onChange,
  label,
  languageCode,
}: DateChoiceProps) => {
  // Ties caption, button and error together. The button is labelled by the caption and by itself,
  // so its name reads "Date * Calendar" before a day is chosen and has the formatted date in place
  // of "Calendar" afterwards.
  const id = useId()
  const calendar = useToggle()
  // Undefined must not reach `new Date`, which would make an invalid date of it; the button shows
  // its title instead.
  const date = value === undefined ? undefined : new Date(value)
  const title = label('calendar', capitalize)
  return (
    <FormFieldWrapper>
      <div>
        <span id={`${id}-caption`} className="formElementLabel">
          {caption}
        </span>
      </div>
      <Button
        id={id}
        look={ButtonLook.SECONDARY}
        size={ButtonSize.SMALL}
        affix={CalendarIcon}
        contentCenterAlign
        aria-labelledby={`${id}-caption ${id}`}
        aria-describedby={`${id}-error`}
        onClick={calendar.toggleOn}
      >
        {date ? formatDate(date, languageCode) : title}
      </Button>
      <FieldMessage id={`${id}-error`} text={error} hasError={Boolean(error)} />
      <Modal
        id="calendar_modal"
        isOpen={calendar.state}
        title={title}
        onDismiss={calendar.toggleOff}
      >
        <Calendar
          value={date}
          maxDate={new Date()}
          minDetail="decade"
          onChange={day => {
            // Picking a day is the whole answer, so the modal closes at once without a button to
            // confirm. `maxDate` above is the present moment, as an experience cannot lie in the
            // future.
            onChange(toFeedbackDate(day))
            calendar.toggleOff()
          }}
        />
      </Modal>
    </FormFieldWrapper>
  )
}
