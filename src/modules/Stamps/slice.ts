/*
 * Holds the state of the stamps with its reducer and the three calls that fill it. Each call
 * dispatches its card on 200, and the reducer files it under the site. Beside the cards it notes
 * redemptions, which go from 'asked' to 'redeemed' and are removed once the time at the till
 * begins. That note is what lets a reward survive a lost answer or a page that ends.
 */
import { type InferOutput, picklist } from 'valibot'
import { recordOf } from '@/helpers/answers/recordOf'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import { mockResponse } from './mockResponse'
import { StampCollection } from './types/StampCollection'

/** A reward that was asked for. Its stamps are gone once it is redeemed. */
export const Redemption = picklist(['asked', 'redeemed'])
export type Redemption = InferOutput<typeof Redemption>

interface StampsState {
  /** By the site's id. */
  collections: Record<string, StampCollection>
  /** Those whose time at the till has yet to begin, by the site's id. */
  redemptions: Record<string, Redemption | undefined>
}

/**
 * The cards come from the back end, while the redemptions are known only here. They have to be
 * kept too, or a reload after a lost answer would forget that a reward was asked for.
 */
export const keptFields: KeptFields<StampsState> = {
  answers: { collections: recordOf(StampCollection) },
  own: { redemptions: recordOf(Redemption) },
}

/**
 * Each action names its site, since cards and redemptions are both filed by it. Leaving out
 * `redemption` removes the note.
 */
type StampsAction = { siteId: string } & (
  | {
      type: 'FETCHING_STAMPS_FINISHED' | 'SCANNING_QR_CODE_FINISHED' | 'REDEEMING_STAMPS_FINISHED'
      collection: StampCollection
    }
  | { type: 'REDEMPTION_CHANGED'; redemption?: Redemption }
)

export const getStamps = createApiAction<{ siteId: string }, StampCollection>({
  argConfig: { siteId: { toQueryString: true } },
  preRequest: foodOrderingApi('GET', '/v1/user/stamps'),
  answer: StampCollection,
  then: {
    // A plain read can settle a redemption too: if one is noted and this card has no reward, the
    // reducer turns it into 'redeemed'.
    200: (collection, dispatch, { siteId }) =>
      dispatch({ type: 'FETCHING_STAMPS_FINISHED', siteId, collection }),
    other: failWith('Error fetching stamps'),
  },
  mock: mockResponse.getStamps,
})

export interface ScannedCode {
  siteId: string
  /** What the code at the till says. */
  qrCode: string
}

/** Adds a stamp. A code that is none is answered with 400. */
export const scanQRCode = createApiAction<ScannedCode, StampCollection>({
  argConfig: { siteId: { toQueryString: true }, qrCode: { toQueryString: true } },
  preRequest: foodOrderingApi('POST', '/v1/user/qr-code/submit'),
  answer: StampCollection,
  then: {
    200: (collection, dispatch, { siteId }) =>
      dispatch({ type: 'SCANNING_QR_CODE_FINISHED', siteId, collection }),
    other: failWith('Error scanning QR code'),
  },
  expectedStatus: 400,
  mock: mockResponse.scanQRCode,
})

/**
 * A refusal doesn't show by itself whether an earlier try has arrived. `redeemReward` finds that
 * out by reading the card.
 */
export const redeemStamps = createApiAction<{ siteId: string }, StampCollection>({
  argConfig: { siteId: { toQueryString: true } },
  preRequest: foodOrderingApi('POST', '/v1/user/stamps/redeem'),
  answer: StampCollection,
  then: {
    // The only one of the three types that marks a reward as redeemed without looking at the card
    // or at an earlier note.
    200: (collection, dispatch, { siteId }) =>
      dispatch({ type: 'REDEEMING_STAMPS_FINISHED', siteId, collection }),
    other: failWith('Error redeeming stamps'),
  },
  mock: mockResponse.redeemStamps,
})

const initialState: StampsState = { collections: {}, redemptions: {} }

export const stampsReducer = (state = initialState, action: StampsAction): StampsState => {
  const { collections, redemptions } = state
  switch (action.type) {
    case 'FETCHING_STAMPS_FINISHED':
    case 'SCANNING_QR_CODE_FINISHED':
    case 'REDEEMING_STAMPS_FINISHED': {
      const { type, siteId, collection } = action
      // The card may show a second reward right after the redeeming, so that answer counts
      // whatever the card says. Otherwise it takes a note and a card without a reward: 'asked' and
      // a read with 0 of 9 stamps give 'redeemed', while the same read without a note changes only
      // the card.
      const isRedeemed =
        type === 'REDEEMING_STAMPS_FINISHED' ||
        (redemptions[siteId] !== undefined && !collection.isRewardAvailable)
      return {
        collections: { ...collections, [siteId]: collection },
        redemptions: isRedeemed ? { ...redemptions, [siteId]: 'redeemed' } : redemptions,
      }
    }
    // The key stays in the record with the value `undefined`, so a check has to compare the value
    // and not look for the key.
    case 'REDEMPTION_CHANGED':
      return { ...state, redemptions: { ...redemptions, [action.siteId]: action.redemption } }
    default:
      return state
  }
}

/**
 * Merges the module's actions and state into the store's shared types. `Stamps` is optional there,
 * so whoever reads it has to allow for its absence.
 */
declare module '@/helpers/store/types' {
  interface Actions {
    Stamps: StampsAction
  }

  interface RootState {
    Stamps?: StampsState
  }
}
