/*
 * Connects the page for a comment on a request with its draft, the store and the back end. A draft
 * with sentAfter is a comment whose arrival is in doubt: the page then has findComment look for it
 * before the user can decide to send once more. The send function gives back an error text for the
 * page, or nothing if the comment has arrived or may have.
 */
import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { useParams } from 'wouter'
import { tellFailure } from '@/components/molecules/Toast/tellFailure'
import { getFailureText } from '@/helpers/errors/getFailureText'
import { useFetch } from '@/helpers/fetch/useFetch'
import { useRunning } from '@/helpers/fetch/useRunning'
import { appHistory } from '@/helpers/navigation/appHistory'
import { fillPath } from '@/helpers/navigation/fillPath'
import type { AppDispatch } from '@/helpers/store/types'
import { comment, noteSent } from '../actions/comment'
import { findComment, reopenComment } from '../actions/findComment'
import { getOneServiceRequest } from '../actions/getOneServiceRequest'
import { Comment } from '../components/Comment/Comment'
import { pagePaths } from '../config'
import { countComments } from '../helpers/countComments'
import { toUpload } from '../helpers/toUpload'
import { useFollowUpDraft } from './useFollowUpDraft'
import { useServiceRequest } from './useServiceRequest'

export const CommentContainer = () => {
  const { id = '' } = useParams()
  const dispatch = useDispatch<AppDispatch>()
  const serviceRequest = useServiceRequest(id)
  const { draft, change } = useFollowUpDraft(id)
  // True until the first try to send from this page; findComment gets it as part of its arguments.
  const [isOpening, setIsOpening] = useState(true)
  // Looked up among the running actions instead of being kept in local state, so that it still
  // holds when the page is left and opened again.
  const isSending = useRunning(comment).some(({ serviceRequestId }) => serviceRequestId === id)
  // While a comment is being sent its outcome is open anyway, so there is nothing to search for
  // yet.
  const isUnanswered = draft.sentAfter !== undefined && !isSending
  const search = useFetch(findComment, { id, isOpening }, isUnanswered)
  const isReading = useRunning(getOneServiceRequest).some(other => other.id === id)
  // A failed search counts as well, or the page would stay busy for good.
  const isLookedUp = (search.isAnswered || search.hasFailed) && !isReading

  const send = async () => {
    // Noted before the first await, to find out afterwards whether the user has gone to another
    // page.
    const { pathname } = appHistory.location
    setIsOpening(false)
    // A comment in doubt has to be reopened first. An undefined result is a failure and is told;
    // false ends the sending silently.
    const isOpen = !isUnanswered || (await dispatch(reopenComment(id)))
    if (isOpen === undefined) tellFailure()
    if (!isOpen) return
    // Counted before sending, from the messages known so far, so that there is a number to compare
    // with later.
    const sentAfter = countComments(draft.comment, serviceRequest.data?.messages)
    const images = draft.attachments.map(toUpload)
    const { ok, responseStatus, mayHaveArrived } = await dispatch(
      comment({ serviceRequestId: id, comments: draft.comment, images, sentAfter }),
    )
    // Keeps the doubt together with the count from before sending.
    if (mayHaveArrived) dispatch(noteSent(id, sentAfter))
    // On another page a failure is told in a toast and a success is not mentioned; the user is not
    // taken away from there. Otherwise a success leads back to the details.
    if (appHistory.location.pathname !== pathname) ok || tellFailure({ mayHaveArrived })
    else if (ok) appHistory.returnTo(fillPath(pagePaths.Details, { id }))
    if (ok || mayHaveArrived) return
    // HTTP uses 413 for a body that is too large, which the user can change by taking files away.
    return responseStatus === 413 ? 'Ref: Files too large' : getFailureText()
  }
  // The key gives Comment fresh local state for another request. An edit clears sentAfter unless
  // the change brings its own, because an altered text is no longer the comment in doubt.
  return (
    <Comment
      key={id}
      serviceRequest={serviceRequest}
      draft={draft}
      onChange={changes => change({ sentAfter: undefined, ...changes })}
      isSending={isSending || (isUnanswered && !isLookedUp)}
      mayHaveArrived={isUnanswered && isLookedUp}
      onSend={send}
    />
  )
}
