import type { ApiResult } from './types'

/** The back end has understood, and says no: another try would end alike. */
export const isRefusal = ({ responseStatus = 0 }: ApiResult<unknown>) =>
  responseStatus >= 400 && responseStatus < 500
