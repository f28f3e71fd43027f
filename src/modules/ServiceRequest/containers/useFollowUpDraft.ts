import { useDispatch, useSelector } from 'react-redux'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import type { FollowUpDraft } from '../types/FollowUpDraft'

const empty: FollowUpDraft = { comment: '', attachments: [], ratings: {}, opinion: '' }

/** What the user writes about a request. It outlives the page, also one that says what went wrong. */
export const useFollowUpDraft = (serviceRequestId: string) => {
  const dispatch = useDispatch<AppDispatch>()
  const written = useSelector(
    ({ ServiceRequest }: RootState) => ServiceRequest?.drafts[serviceRequestId],
  )
  const change = (changes: Partial<FollowUpDraft>) =>
    dispatch({ type: 'FOLLOW_UP_CHANGED', serviceRequestId, changes })
  return { draft: { ...empty, ...written }, change }
}
