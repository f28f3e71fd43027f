import { store } from '@/helpers/store/store'
import { SubmissionStatus } from '../types/SubmissionStatus'
import { getSubmissionStatus } from './getSubmissionStatus'

/** The status of an order, by its tracking id; nothing when nobody can say. */
export const readStatus = async (id: string) => {
  const { ok, responseStatus, responseData } = await store.dispatch(getSubmissionStatus({ id }))
  // The back end has never got it.
  if (responseStatus === 404) return SubmissionStatus.DRAFT
  return ok ? responseData?.status : undefined
}
