import type { ServiceRequestAction } from '../types/ServiceRequestAction'
import type { ServiceRequestItem, ServiceRequestsAnswer } from '../types/ServiceRequestItem'
import type { ServiceRequestState } from '../types/ServiceRequestState'
import { changeRequest } from './changeRequest'
import { findArrival } from './findArrival'
import { settleSentRequests } from './settleSentRequests'

/** The list as it was read, with what was known of each request. */
const mergeServiceRequests = (
  held: ServiceRequestItem[],
  listed: ServiceRequestsAnswer['serviceRequests'],
): ServiceRequestItem[] => {
  const known = new Map(held.map(request => [request.id, request]))
  return listed.map(request => {
    const last = known.get(request.id)
    // A rating may take longer to arrive than the next list.
    const isFeedbackSubmitted = request.isFeedbackSubmitted || last?.isFeedbackSubmitted
    return { ...last, ...request, isFeedbackSubmitted }
  })
}

/** The requests themselves. */
export const requestsReducer = (
  state: ServiceRequestState,
  action: ServiceRequestAction,
): ServiceRequestState => {
  switch (action.type) {
    case 'ALL_SERVICE_REQUESTS_RETURNED': {
      const { fetchedAt, serviceRequests: listed } = action
      const { waiting, newRequests } = settleSentRequests(state, listed, fetchedAt)
      const held = state.serviceRequests ?? []
      const serviceRequests = [...waiting, ...mergeServiceRequests(held, listed)]
      const files = serviceRequests.flatMap(({ id }) => {
        const images = state.localImages[id]
        return images ? [[id, images] as const] : []
      })
      return {
        ...state,
        serviceRequests,
        newRequests,
        listedAt: fetchedAt,
        localImages: Object.fromEntries(files),
      }
    }
    case 'ONE_SERVICE_REQUEST_FETCHING':
      return { ...state, currentServiceRequestId: action.id }
    case 'ONE_SERVICE_REQUEST_RETURNED': {
      const { serviceRequest } = action
      const next = changeRequest(state, serviceRequest.id, () => serviceRequest)
      // The user may have opened another one in the meantime.
      if (serviceRequest.id !== state.currentServiceRequestId) return next
      return { ...next, currentServiceRequest: serviceRequest }
    }
    case 'CREATE_POSTED': {
      const { payload, images } = action
      const { displayTitle, listedBefore } = payload
      const held = state.serviceRequests ?? []
      // The list may have been faster than this answer.
      if (listedBefore && findArrival(displayTitle, listedBefore, held)) return state
      return {
        ...state,
        // Where the next list has it, too: the home page shows only the first ones.
        serviceRequests: [payload, ...held],
        localImages: { ...state.localImages, [payload.id]: images },
      }
    }
    default:
      return state
  }
}
