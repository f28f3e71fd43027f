/*
 * Passes each action through five reducers in turn, each working on the state the last one left.
 * One action may concern several: `ONE_SERVICE_REQUEST_RETURNED` updates the request and can also
 * settle its draft. An action that none of them handles gives back the same state object.
 */
import { noQrInfo } from '../config/noQrInfo'
import type { ServiceRequestAction } from '../types/ServiceRequestAction'
import type { ServiceRequestState } from '../types/ServiceRequestState'
import { choicesReducer } from './choicesReducer'
import { followUpReducer } from './followUpReducer'
import { newRequestReducer } from './newRequestReducer'
import { requestsReducer } from './requestsReducer'

const visitReducer = (
  state: ServiceRequestState,
  action: ServiceRequestAction,
): ServiceRequestState => {
  switch (action.type) {
    case 'UPDATE_QR_INFO':
      // Fields that the payload leaves out keep their values.
      return { ...state, qrInfo: { ...state.qrInfo, ...action.payload } }
    case 'VIEW_TUTORIALS':
      return { ...state, tutorials: { lastDisplayed: action.lastDisplayed } }
    default:
      return state
  }
}

/**
 * A new reducer has to return `state` itself for actions it doesn't know.
 */
const reducers = [requestsReducer, newRequestReducer, followUpReducer, choicesReducer, visitReducer]

const initialState: ServiceRequestState = {
  localImages: {},
  drafts: {},
  newRequests: {},
  locations: [],
  templates: {},
  qrInfo: noQrInfo,
  tutorials: {},
}

export const serviceRequestReducer = (state = initialState, action: ServiceRequestAction) =>
  reducers.reduce((next, reduce) => reduce(next, action), state)
