import { useDispatch } from 'react-redux'
import { useParams } from 'wouter'
import { tellFailure } from '@/components/molecules/Toast/tellFailure'
import { useRunning } from '@/helpers/fetch/useRunning'
import { appHistory } from '@/helpers/navigation/appHistory'
import { fillPath } from '@/helpers/navigation/fillPath'
import type { AppDispatch } from '@/helpers/store/types'
import { comment } from '../actions/comment'
import { Comment } from '../components/Comment/Comment'
import { pagePaths } from '../config'
import { toUpload } from '../helpers/toUpload'
import { useFollowUpDraft } from './useFollowUpDraft'
import { useServiceRequest } from './useServiceRequest'

export const CommentContainer = () => {
  const { id = '' } = useParams()
  const dispatch = useDispatch<AppDispatch>()
  const { draft, change } = useFollowUpDraft(id)
  const isSending = useRunning(comment).some(({ serviceRequestId }) => serviceRequestId === id)
  const send = async () => {
    const { pathname } = appHistory.location
    const images = draft.attachments.map(toUpload)
    const { ok = false } = await dispatch(
      comment({ serviceRequestId: id, comments: draft.comment, images }),
    )
    if (appHistory.location.pathname !== pathname) ok || tellFailure()
    else if (ok) appHistory.returnTo(fillPath(pagePaths.Details, { id }))
    return ok
  }
  return (
    <Comment
      key={id}
      serviceRequest={useServiceRequest(id)}
      draft={draft}
      onChange={change}
      isSending={isSending}
      onSend={send}
    />
  )
}
