/** As the back end names them. */
export const STAY_STATUS = {
  CHECKED_IN: 'CheckedIn',
  CHECKED_OUT: 'CheckedOut',
  CONFIRMED: 'Confirmed',
} as const
