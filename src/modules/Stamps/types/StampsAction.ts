import type { StampCollection } from './StampCollection'

interface CardReturned {
  type: 'FETCHING_STAMPS_FINISHED' | 'SCANNING_QR_CODE_FINISHED' | 'REDEEMING_STAMPS_FINISHED'
  siteId: string
  collection: StampCollection
}

interface CallStartedOrFailed {
  type:
    | 'FETCHING_STAMPS_STARTED'
    | 'FETCHING_STAMPS_ERROR'
    | 'SCANNING_QR_CODE_STARTED'
    | 'SCANNING_QR_CODE_ERROR'
    | 'REDEEMING_STAMPS_STARTED'
    | 'REDEEMING_STAMPS_ERROR'
}

export type StampsAction = CardReturned | CallStartedOrFailed

declare module '@/helpers/store/types' {
  interface Actions {
    Stamps: StampsAction
  }
}
