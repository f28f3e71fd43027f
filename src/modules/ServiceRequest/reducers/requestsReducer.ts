import type { ServiceRequestAction } from '../types/ServiceRequestAction'
import type { ServiceRequestState } from '../types/ServiceRequestState'
import { changeRequest } from './changeRequest'
import { mergeServiceRequests } from './mergeServiceRequests'

/** The requests themselves. */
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
      const next = changeRequest(state, serviceRequest.id, () => serviceRequest)
      // The user may have opened another one in the meantime.
      if (serviceRequest.id !== state.currentServiceRequestId) return next
      return { ...next, currentServiceRequest: serviceRequest }
    }
    case 'CREATE_POSTED': {
      const { payload, images } = action
      return {
        ...state,
        // Where the next list has it, too: the home page shows only the first ones.
        serviceRequests: [payload, ...(state.serviceRequests ?? [])],
        localImages: { ...state.localImages, [payload.id]: images },
      }
    }
    default:
      return state
  }
}
