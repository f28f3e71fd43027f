/*
 * Shows the first step of the dialog: a button with the chosen day, which leads to the calendar,
 * and a list of meals. It keeps no state, but reads the form and sends every change to the
 * dialog's reducer through dispatch.
 */
import type { Dispatch } from 'react'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { CalendarIcon } from '@/components/atoms/Icons/CalendarIcon'
import { Select } from '@/components/atoms/Select/Select'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { formatDay } from '@/helpers/dates/formatDay'
import type { Label, TextKey } from '@/helpers/languages/types'
import { type FitbitForm, type FitbitFormAction, STEPS } from '../../types/FitbitForm'
import styles from './FitbitModal.module.css'

interface MealFormProps {
  form: FitbitForm
  dispatch: Dispatch<FitbitFormAction>
  label: Label<TextKey<'Fitbit', 'FitbitModal'>>
}

/**
 * The order matters, because the position gives the value that is sent: 'Breakfast' at index 0
 * becomes '1' and 'Lunch' at index 2 becomes '3'. The names double as text keys, which as const
 * lets the compiler check.
 */
const moments = [
  'Breakfast',
  'Morning Snack',
  'Lunch',
  'Afternoon Snack',
  'Dinner',
  'Anytime',
] as const

/** The meals of the food log, by its own numbers. */
const getFitbitMoments = (label: Label<TextKey<'Fitbit', 'FitbitModal'>>) =>
  moments.map((name, index) => ({ value: `${index + 1}`, label: label(name) }))

/** Asks when somebody eats a dish. */
export const MealForm = ({ form, dispatch, label }: MealFormProps) => (
  <div className={styles.form}>
    <Title tag={TitleTag.H2} size={TitleSize.BODYSBOLD}>
      {label('Ref: Select day time')}
    </Title>
    <Button
      look={ButtonLook.SECONDARY}
      affix={CalendarIcon}
      onClick={() => dispatch({ type: 'SHOW_STEP', step: STEPS.CALENDAR })}
    >
      {formatDay(form.day).split('-').reverse().join('-')}
    </Button>
    <Select
      label={label('Ref: Please select moment')}
      options={getFitbitMoments(label)}
      value={form.moment}
      onChange={({ value }) => dispatch({ type: 'UPDATE_FORM', field: 'moment', value })}
    />
  </div>
)
