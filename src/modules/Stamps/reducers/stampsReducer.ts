import type { StampsAction } from '../types/StampsAction'
import type { StampsState } from '../types/StampsState'

const initialState: StampsState = { collections: {} }

export const stampsReducer = (state = initialState, action: StampsAction): StampsState => {
  switch (action.type) {
    case 'FETCHING_STAMPS_FINISHED':
    case 'SCANNING_QR_CODE_FINISHED':
    case 'REDEEMING_STAMPS_FINISHED':
      return { collections: { ...state.collections, [action.siteId]: action.collection } }
    default:
      return state
  }
}
