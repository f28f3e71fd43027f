/*
 * Collects the ratings of one request and sends them as feedback. The list of requests decides
 * what is shown: without it there is no form, and a request marked as rated leads to the success
 * page. That mark, not the send function, is also what moves its user on after a success.
 */
import { useDispatch, useSelector } from 'react-redux'
import { Redirect, useParams } from 'wouter'
import { useLostAnswer } from '@/components/hooks/useLostAnswer'
import { tellFailure } from '@/components/molecules/Toast/tellFailure'
import { useFetch } from '@/helpers/fetch/useFetch'
import { useRunning } from '@/helpers/fetch/useRunning'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { fillPath } from '@/helpers/navigation/fillPath'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { pagePaths as corePaths } from '@/modules/Core/config/pagePaths'
import { feedback } from '../actions/feedback'
import { getAllServiceRequests } from '../actions/getAllServiceRequests'
import { RequestFeedback } from '../components/RequestFeedback/RequestFeedback'
import { pagePaths } from '../config'
import { withLang } from '../context/withLang'
import { hasDetailedPart } from '../helpers/hasDetailedPart'
import { useFollowUpDraft } from './useFollowUpDraft'
import { useServiceRequest } from './useServiceRequest'

const Container = ({ label }: LangProps<'ServiceRequest', 'RequestFeedback'>) => {
  const { id = '' } = useParams()
  const dispatch = useDispatch<AppDispatch>()
  const serviceRequest = useServiceRequest(id)
  // Only today's list knows whether somebody has rated the request.
  const isListed = useSelector(({ ServiceRequest }: RootState) => Boolean(ServiceRequest?.listedAt))
  // Until the list is there, the page gets the state of this fetch without data in place of the
  // request, so nobody fills in a form for a request that is already rated.
  const list = useFetch(getAllServiceRequests, {}, !isListed)
  const { draft, change } = useFollowUpDraft(id)
  const userSiteId = useSelector(({ Core }: RootState) => Core.context.site?.id)
  // Each change writes this id into the draft, so the site of the first change stays: who starts
  // rating at site A and then enters site B still sends A.
  const siteId = draft.siteId || userSiteId
  const isSending = useRunning(feedback).some(({ serviceRequestId }) => serviceRequestId === id)
  const isRated = serviceRequest.data?.isFeedbackSubmitted === true
  useLostAnswer(isSending, { isSettled: isRated || !isListed })
  const send = async () => {
    // Kept from before the wait, to tell afterwards whether its user has gone to another page
    // meanwhile.
    const { pathname } = appHistory.location
    const { ratings, opinion } = draft
    const ref = serviceRequest.data?.referenceNumber ?? ''
    const { ok, mayHaveArrived } = await dispatch(
      feedback({
        siteId,
        serviceRequestId: id,
        title: label('Ref: Feedback title', { replace: { ref } }),
        // Answers to questions that are hidden again don't count.
        ...(hasDetailedPart(ratings)
          ? { ...ratings, comment: opinion || label('no_comment') }
          : { generalSentiment: ratings.generalSentiment }),
      }),
    )
    // Who comes back learns from it that there is nothing left to send.
    if (mayHaveArrived) dispatch(getAllServiceRequests())
    // Who has left is not moved and hears only of a failure. Who is still here goes to the failure
    // page if sending failed.
    if (appHistory.location.pathname !== pathname) return ok || tellFailure({ mayHaveArrived })
    if (!ok) appHistory.push(corePaths.GenericFailurePage, { mayHaveArrived })
  }
  if (isRated) {
    return <Redirect to={fillPath(pagePaths.FeedbackSuccess, { id })} replace />
  }
  return (
    <RequestFeedback
      key={id}
      serviceRequest={isListed ? serviceRequest : { ...list, data: undefined }}
      draft={draft}
      onChange={changes => change({ ...changes, siteId })}
      isSending={isSending}
      onSend={send}
    />
  )
}

export const RequestFeedbackContainer = withLang(['RequestFeedback'])(Container)
