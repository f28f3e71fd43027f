import type { ServiceRequestItem, ServiceRequestsAnswer } from '../types/ServiceRequestItem'

/** The list as it was read, with what was known of each request. */
export const mergeServiceRequests = (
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
