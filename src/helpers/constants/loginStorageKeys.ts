/** What the login pages keep: the address to return to for the window, the others for the device. */
export const LOGIN_STORAGE_KEYS = {
  /** The user name of the last login or registration. */
  USER_EMAIL: 'userEmail',
  /** The path to go back to after the login. */
  RETURN_URL: 'returnUrl',
  /** The id of the user's site, empty without one, which all windows follow; absent without a user. */
  ACTIVE_SITE: 'activeSite',
} as const
