import { getOwn } from '@/helpers/records/getOwn'
import type { StampsAction } from '../types/StampsAction'
import type { StampsState } from '../types/StampsState'

const initialState: StampsState = {
  collections: {},
  locks: { getStamps: false, scanQRCode: false, redeemStamps: false },
}

const lockChanges: Record<StampsAction['type'], Partial<StampsState['locks']>> = {
  FETCHING_STAMPS_STARTED: { getStamps: true },
  FETCHING_STAMPS_FINISHED: { getStamps: false },
  FETCHING_STAMPS_ERROR: { getStamps: false },
  SCANNING_QR_CODE_STARTED: { scanQRCode: true },
  SCANNING_QR_CODE_FINISHED: { scanQRCode: false },
  SCANNING_QR_CODE_ERROR: { scanQRCode: false },
  REDEEMING_STAMPS_STARTED: { redeemStamps: true },
  REDEEMING_STAMPS_FINISHED: { redeemStamps: false },
  REDEEMING_STAMPS_ERROR: { redeemStamps: false },
}

export const stampsReducer = (state = initialState, action: StampsAction): StampsState => {
  const change = getOwn(lockChanges, action.type)
  if (!change) return state
  const { collections } = state
  return {
    collections:
      'collection' in action ? { ...collections, [action.siteId]: action.collection } : collections,
    locks: { ...state.locks, ...change },
  }
}
