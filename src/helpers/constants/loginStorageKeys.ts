/** What the login pages keep in the local storage. */
export const LOGIN_STORAGE_KEYS = {
  /** The user name of the last login or registration. */
  USER_EMAIL: 'userEmail',
  /** The path to go back to after the login. */
  RETURN_URL: 'returnUrl',
} as const
