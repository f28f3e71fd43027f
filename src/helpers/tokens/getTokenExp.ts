import { apiSettings } from '@/helpers/fetch/apiSettings'
import { decodeJwtPayload } from './decodeJwtPayload'

const hour = 3_600_000

/** When the token runs out, in milliseconds; not a number when it doesn't say. */
export const getTokenExp = (accessToken: string) => {
  if (apiSettings.useMockData) return Date.now() + hour
  const { exp = Number.NaN } = decodeJwtPayload<{ exp?: number }>(accessToken) || {}
  return exp * 1000
}
