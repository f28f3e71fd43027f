/*
 * Describes the state before any action; `serviceRequests` is absent rather than empty.
 */
import { noQrInfo } from '../config/noQrInfo'
import type { ServiceRequestState } from '../types/ServiceRequestState'

export const initialState: ServiceRequestState = {
  localImages: {},
  drafts: {},
  newRequests: {},
  locations: [],
  templates: {},
  qrInfo: noQrInfo,
  tutorials: {},
}
