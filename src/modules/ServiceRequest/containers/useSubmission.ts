import { useSelector } from 'react-redux'
import { useFetch } from '@/helpers/fetch/useFetch'
import { useRunning } from '@/helpers/fetch/useRunning'
import type { RootState } from '@/helpers/store/types'
import { getAllServiceRequests } from '../actions/getAllServiceRequests'
import { submitRequest } from '../actions/submitRequest'
import type { ServiceRequestDraft } from '../types/ServiceRequestDraft'

/** How far the request of these pages is, once it has left them. */
export const useSubmission = (path: string, { sent }: ServiceRequestDraft) => {
  const isSending = useRunning(submitRequest).some(other => other.path === path)
  const isUnanswered = sent !== undefined && !isSending
  const isListKnown = useSelector(({ ServiceRequest }: RootState) =>
    Boolean(ServiceRequest?.serviceRequests),
  )
  // Without an answer, the list may know. What was in it before tells a new request from others.
  const list = useFetch(getAllServiceRequests, {}, isUnanswered || !isListKnown)
  return { isSending, isUnanswered, isLookedUp: list.isAnswered || list.hasFailed }
}
