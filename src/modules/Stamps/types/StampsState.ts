import { type InferOutput, picklist } from 'valibot'
import type { StampCollection } from './StampCollection'

/** A reward that was asked for. Its stamps are gone once it is redeemed. */
export const Redemption = picklist(['asked', 'redeemed'])
export type Redemption = InferOutput<typeof Redemption>

export interface StampsState {
  /** By the site's id. */
  collections: Record<string, StampCollection>
  /** Those whose time at the till has yet to begin, by the site's id. */
  redemptions: Record<string, Redemption | undefined>
}

declare module '@/helpers/store/types' {
  interface RootState {
    Stamps?: StampsState
  }
}
