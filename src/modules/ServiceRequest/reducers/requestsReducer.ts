import type { ServiceRequestAction } from '../types/ServiceRequestAction'
import type { ServiceRequestItem } from '../types/ServiceRequestItem'
import type { ServiceRequestState } from '../types/ServiceRequestState'
import { mergeServiceRequests } from './mergeServiceRequests'

/** Changes a request wherever it is held. */
const change = (
  { serviceRequests, currentServiceRequest, ...state }: ServiceRequestState,
  id: string,
  getChanges: (request: ServiceRequestItem) => Partial<ServiceRequestItem>,
): ServiceRequestState => {
  const apply = (request: ServiceRequestItem) =>
    request.id === id ? { ...request, ...getChanges(request) } : request
  return {
    ...state,
    serviceRequests: serviceRequests?.map(apply),
    currentServiceRequest: currentServiceRequest && apply(currentServiceRequest),
  }
}

/** The user's requests, and what they write about them. */
export const requestsReducer = (
  state: ServiceRequestState,
  action: ServiceRequestAction,
): ServiceRequestState => {
  switch (action.type) {
    case 'ALL_SERVICE_REQUESTS_RETURNED': {
      const { fetchedAt } = action
      const held = state.serviceRequests ?? []
      const serviceRequests = mergeServiceRequests(held, action.serviceRequests, fetchedAt)
      const files = serviceRequests.flatMap(({ id }) => {
        const images = state.localImages[id]
        return images ? [[id, images] as const] : []
      })
      return {
        ...state,
        serviceRequests,
        listedAt: fetchedAt,
        localImages: Object.fromEntries(files),
      }
    }
    case 'ONE_SERVICE_REQUEST_FETCHING':
      return { ...state, currentServiceRequestId: action.id }
    case 'ONE_SERVICE_REQUEST_RETURNED': {
      const { serviceRequest } = action
      const next = change(state, serviceRequest.id, () => serviceRequest)
      // The user may have opened another one in the meantime.
      if (serviceRequest.id !== state.currentServiceRequestId) return next
      return { ...next, currentServiceRequest: serviceRequest }
    }
    case 'COMMENT_POSTING':
    case 'COMMENT_POSTED':
    case 'COMMENT_SUCCESS': {
      const lock = `createServiceRequestComment_${action.serviceRequestId}`
      const locks = { ...state.locks, [lock]: action.type === 'COMMENT_POSTING' }
      if (action.type !== 'COMMENT_SUCCESS') return { ...state, locks }
      return change({ ...state, locks }, action.serviceRequestId, ({ messages = [] }) => ({
        messages: [...messages, action.comment],
      }))
    }
    case 'FEEDBACK_SUCCESS':
      return change(state, action.serviceRequestId, () => ({ isFeedbackSubmitted: true }))
    case 'CREATE_POSTED': {
      const { payload, images } = action
      return {
        ...state,
        serviceRequests: [...(state.serviceRequests ?? []), payload],
        localImages: { ...state.localImages, [payload.id]: images },
        submissionOutcome: true,
      }
    }
    case 'CLEAR_SUBMISSION_OUTCOME':
      return { ...state, submissionOutcome: undefined }
    default:
      return state
  }
}
