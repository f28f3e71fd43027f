import { isLocal } from '../helpers/isLocal'
import type { ServiceRequestsAnswer } from '../types/ServiceRequestItem'
import type { ServiceRequestState } from '../types/ServiceRequestState'
import { findArrival } from './findArrival'

/** The back end may take so long to list a request. */
const twentyMinutes = 1_200_000

/** What a new list leaves open of the requests that were sent from here. */
export const settleSentRequests = (
  {
    serviceRequests = [],
    newRequests,
  }: Pick<ServiceRequestState, 'serviceRequests' | 'newRequests'>,
  listed: ServiceRequestsAnswer['serviceRequests'],
  now: number,
) => {
  // Titles may repeat: each entry of the list stands for one request, the first for the oldest.
  const taken: string[] = []
  const isOpen = (title: string, listedBefore: string[]) => {
    const arrival = findArrival(title, [...listedBefore, ...taken], listed)
    if (arrival) taken.push(arrival.id)
    return !arrival
  }
  const waiting = serviceRequests
    .filter(request => isLocal(request) && Date.parse(request.createdOn) > now - twentyMinutes)
    .toReversed()
    .filter(({ displayTitle, listedBefore = [] }) => isOpen(displayTitle, listedBefore))
    .toReversed()
    .map(request => ({ ...request, listedBefore: [...(request.listedBefore ?? []), ...taken] }))

  const drafts = Object.entries(newRequests).flatMap(([path, draft]) => {
    const { title = '', sent } = draft ?? {}
    if (!sent?.listedBefore) return [[path, draft] as const]
    if (!isOpen(title, sent.listedBefore)) return []
    const listedBefore = [...sent.listedBefore, ...taken]
    return [[path, { ...draft, sent: { listedBefore } }] as const]
  })
  return { waiting, newRequests: Object.fromEntries(drafts) }
}
