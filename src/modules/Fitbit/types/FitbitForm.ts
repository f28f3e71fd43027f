/** The views of the dialog. */
export const STEPS = { FORM: 0, CALENDAR: 1, LOADING: 2 } as const
export type STEPS = (typeof STEPS)[keyof typeof STEPS]

/** What the user says about a meal. */
export interface FitbitForm {
  step: STEPS
  day: Date
  /** A value of `getFitbitMoments`. */
  moment: string
}

export type FitbitFormAction =
  | { type: 'UPDATE_FORM'; field: 'day'; value: Date }
  | { type: 'UPDATE_FORM'; field: 'moment'; value: string }
  | { type: 'SHOW_STEP'; step: STEPS }
  | { type: 'RESET_FORM' }
