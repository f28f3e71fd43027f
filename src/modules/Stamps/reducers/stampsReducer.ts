/*
 * Files each card under its site and notes which rewards have been redeemed but not yet shown.
 */
import type { StampsAction } from '../types/StampsAction'
import type { StampsState } from '../types/StampsState'

const initialState: StampsState = { collections: {}, redemptions: {} }

export const stampsReducer = (state = initialState, action: StampsAction): StampsState => {
  const { collections, redemptions } = state
  switch (action.type) {
    case 'FETCHING_STAMPS_FINISHED':
    case 'SCANNING_QR_CODE_FINISHED':
    case 'REDEEMING_STAMPS_FINISHED': {
      const { type, siteId, collection } = action
      // An answer to the redeeming is enough. A read or a scan counts only where a redemption was
      // noted and the reward is gone.
      const isRedeemed =
        type === 'REDEEMING_STAMPS_FINISHED' ||
        (redemptions[siteId] !== undefined && !collection.isRewardAvailable)
      return {
        collections: { ...collections, [siteId]: collection },
        redemptions: isRedeemed ? { ...redemptions, [siteId]: 'redeemed' } : redemptions,
      }
    }
    case 'REDEMPTION_CHANGED':
      // Without a redemption the key stays with the value `undefined`, which counts as no note.
      return { ...state, redemptions: { ...redemptions, [action.siteId]: action.redemption } }
    default:
      return state
  }
}
