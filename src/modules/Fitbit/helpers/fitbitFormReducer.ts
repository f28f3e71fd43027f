/*
 * Works out the next state of the dialog's form without changing the old one.
 */
import { type FitbitForm, type FitbitFormAction, STEPS } from '../types/FitbitForm'

export const createFitbitForm = (): FitbitForm => ({
  step: STEPS.FORM,
  day: new Date(),
  moment: '6',
})

export const fitbitFormReducer = (form: FitbitForm, action: FitbitFormAction): FitbitForm => {
  switch (action.type) {
    case 'UPDATE_FORM':
      // Each choice also leads back to the form, so picking a day leaves the calendar.
      return { ...form, step: STEPS.FORM, [action.field]: action.value }
    case 'SHOW_STEP':
      return { ...form, step: action.step }
    case 'RESET_FORM':
      // Made anew, so the day is that of the reset.
      return createFitbitForm()
  }
}
