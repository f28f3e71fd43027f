/** "refused": the back end knows no such sign-in. "failed": nobody could say. */
export type LoginError = 'refused' | 'failed'

export const getLoginError = (status: number | undefined): LoginError =>
  status === 400 ? 'refused' : 'failed'
