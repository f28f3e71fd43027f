import { getOwn } from '@/helpers/records/getOwn'
import type { Locks } from '@/helpers/store/types'
import type { ServiceRequestAction } from '../types/ServiceRequestAction'
import type { ServiceRequestState } from '../types/ServiceRequestState'
import { choicesReducer } from './choicesReducer'
import { followUpReducer } from './followUpReducer'
import { initialState } from './initialState'
import { lockActions } from './lockActions'
import { newRequestReducer } from './newRequestReducer'
import { requestsReducer } from './requestsReducer'

const visitReducer = (
  state: ServiceRequestState,
  action: ServiceRequestAction,
): ServiceRequestState => {
  switch (action.type) {
    case 'UPDATE_QR_INFO':
      return { ...state, qrInfo: { ...state.qrInfo, ...action.payload } }
    case 'VIEW_TUTORIALS':
      return { ...state, tutorials: { lastDisplayed: action.lastDisplayed } }
    default:
      return state
  }
}

const locksReducer = (state: ServiceRequestState, { type }: ServiceRequestAction) => {
  const change = getOwn<Locks>(lockActions, type)
  return change ? { ...state, locks: { ...state.locks, ...change } } : state
}

const reducers = [
  requestsReducer,
  newRequestReducer,
  followUpReducer,
  choicesReducer,
  visitReducer,
  locksReducer,
]

export const serviceRequestReducer = (state = initialState, action: ServiceRequestAction) =>
  reducers.reduce((next, reduce) => reduce(next, action), state)
