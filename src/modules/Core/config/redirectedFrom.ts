/** Which page the account validation follows, as its address says. */
export const REDIRECTED_FROM = {
  LOGIN: 'LoginPage',
  PASSWORD_CHANGE: 'PasswordChange',
} as const
