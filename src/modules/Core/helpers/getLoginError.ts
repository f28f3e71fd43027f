/** "refused": the back end knows no such sign-in. "failed": nobody could say. */
export type LoginError = 'refused' | 'failed'

export const getLoginError = (status: number | undefined): LoginError =>
  status !== undefined && status < 500 ? 'refused' : 'failed'
