import type { StampCollection } from './StampCollection'

export interface StampsAction {
  type: 'FETCHING_STAMPS_FINISHED' | 'SCANNING_QR_CODE_FINISHED' | 'REDEEMING_STAMPS_FINISHED'
  siteId: string
  collection: StampCollection
}

declare module '@/helpers/store/types' {
  interface Actions {
    Stamps: StampsAction
  }
}
