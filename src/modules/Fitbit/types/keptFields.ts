import { number, string } from 'valibot'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import type { FitbitState } from './FitbitState'

/** A refresh token works once: what one window has got in its place is for all of them. */
export const keptFields: KeptFields<FitbitState> = {
  own: {
    accessToken: string(),
    expiresAt: number(),
    refreshToken: string(),
    userId: string(),
    fullName: string(),
  },
}
