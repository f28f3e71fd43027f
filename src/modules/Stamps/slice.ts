import { type InferOutput, picklist } from 'valibot'
import { recordOf } from '@/helpers/answers/recordOf'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import { StampCollection } from './types/StampCollection'

type StampsAction = { siteId: string } & (
  | {
      type: 'FETCHING_STAMPS_FINISHED' | 'SCANNING_QR_CODE_FINISHED' | 'REDEEMING_STAMPS_FINISHED'
      collection: StampCollection
    }
  | { type: 'REDEMPTION_CHANGED'; redemption?: Redemption }
)

/** A reward that was asked for. Its stamps are gone once it is redeemed. */
export const Redemption = picklist(['asked', 'redeemed'])
export type Redemption = InferOutput<typeof Redemption>

interface StampsState {
  /** By the site's id. */
  collections: Record<string, StampCollection>
  /** Those whose time at the till has yet to begin, by the site's id. */
  redemptions: Record<string, Redemption | undefined>
}

export const keptFields: KeptFields<StampsState> = {
  answers: { collections: recordOf(StampCollection) },
  own: { redemptions: recordOf(Redemption) },
}

const initialState: StampsState = { collections: {}, redemptions: {} }

export const stampsReducer = (state = initialState, action: StampsAction): StampsState => {
  const { collections, redemptions } = state
  switch (action.type) {
    case 'FETCHING_STAMPS_FINISHED':
    case 'SCANNING_QR_CODE_FINISHED':
    case 'REDEEMING_STAMPS_FINISHED': {
      const { type, siteId, collection } = action
      const isRedeemed =
        type === 'REDEEMING_STAMPS_FINISHED' ||
        (redemptions[siteId] !== undefined && !collection.isRewardAvailable)
      return {
        collections: { ...collections, [siteId]: collection },
        redemptions: isRedeemed ? { ...redemptions, [siteId]: 'redeemed' } : redemptions,
      }
    }
    case 'REDEMPTION_CHANGED':
      return { ...state, redemptions: { ...redemptions, [action.siteId]: action.redemption } }
    default:
      return state
  }
}

declare module '@/helpers/store/types' {
  interface Actions {
    Stamps: StampsAction
  }

  interface RootState {
    Stamps?: StampsState
  }
}
