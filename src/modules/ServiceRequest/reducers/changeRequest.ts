/*
 * Applies changes to one request in both the list and the open details, so that the two can't
 * drift apart.
 */
import type { ServiceRequestItem } from '../types/ServiceRequestItem'
import type { ServiceRequestState } from '../types/ServiceRequestState'

/** Changes a request wherever it is held. */
export const changeRequest = (
  { serviceRequests, currentServiceRequest, ...state }: ServiceRequestState,
  id: string,
  getChanges: (request: ServiceRequestItem) => Partial<ServiceRequestItem>,
): ServiceRequestState => {
  // Other requests stay the same objects; changes overwrite only the fields they name.
  const apply = (request: ServiceRequestItem) =>
    request.id === id ? { ...request, ...getChanges(request) } : request
  return {
    ...state,
    serviceRequests: serviceRequests?.map(apply),
    currentServiceRequest: currentServiceRequest && apply(currentServiceRequest),
  }
}
