import { isLocal } from '../helpers/isLocal'
import type { ServiceRequestItem, ServiceRequestsAnswer } from '../types/ServiceRequestItem'
import { isWaitingForBackEnd } from './isWaitingForBackEnd'

/** The list as it was read, with what was known of each request, after those that it still lacks. */
export const mergeServiceRequests = (
  held: ServiceRequestItem[],
  listed: ServiceRequestsAnswer['serviceRequests'],
  now: number,
): ServiceRequestItem[] => {
  const known = new Map(held.map(request => [request.id, request]))
  return [
    ...held.filter(request => isLocal(request) && isWaitingForBackEnd(request, listed, now)),
    ...listed.map(request => {
      const last = known.get(request.id)
      // A rating may take longer to arrive than the next list.
      const isFeedbackSubmitted = request.isFeedbackSubmitted || last?.isFeedbackSubmitted
      return { ...last, ...request, isFeedbackSubmitted }
    }),
  ]
}
