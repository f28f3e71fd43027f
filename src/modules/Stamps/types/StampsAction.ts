/*
 * Lists what can happen to a site's stamps. The three finished requests all bring a whole new
 * card, and a redemption change without a redemption means there is none.
 */
import type { StampCollection } from './StampCollection'
import type { Redemption } from './StampsState'

export type StampsAction = { siteId: string } & (
  | {
      type: 'FETCHING_STAMPS_FINISHED' | 'SCANNING_QR_CODE_FINISHED' | 'REDEEMING_STAMPS_FINISHED'
      collection: StampCollection
    }
  | { type: 'REDEMPTION_CHANGED'; redemption?: Redemption }
)

declare module '@/helpers/store/types' {
  interface Actions {
    Stamps: StampsAction
  }
}
