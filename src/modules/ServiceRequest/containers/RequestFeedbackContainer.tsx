import { useDispatch, useSelector } from 'react-redux'
import { useParams } from 'wouter'
import { tellFailure } from '@/components/molecules/Toast/tellFailure'
import { useRunning } from '@/helpers/fetch/useRunning'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { fillPath } from '@/helpers/navigation/fillPath'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { pagePaths as corePaths } from '@/modules/Core/config/pagePaths'
import { feedback } from '../actions/feedback'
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
  const { draft, change } = useFollowUpDraft(id)
  const siteId = useSelector(({ Core }: RootState) => Core.context.site?.id)
  const isSending = useRunning(feedback).length > 0
  const send = async () => {
    const { pathname } = appHistory.location
    const { ratings, comment } = draft
    const ref = serviceRequest.data?.referenceNumber ?? ''
    const { ok } = await dispatch(
      feedback({
        siteId,
        serviceRequestId: id,
        title: label('Ref: Feedback title', { replace: { ref } }),
        // Answers to questions that are hidden again don't count.
        ...(hasDetailedPart(ratings)
          ? { ...ratings, comment: comment || label('no_comment') }
          : { generalSentiment: ratings.generalSentiment }),
      }),
    )
    if (appHistory.location.pathname !== pathname) return ok || tellFailure()
    if (ok) appHistory.replace(fillPath(pagePaths.FeedbackSuccess, { id }))
    else appHistory.push(corePaths.GenericFailurePage)
  }
  return (
    <RequestFeedback
      key={id}
      serviceRequest={serviceRequest}
      draft={draft}
      onChange={change}
      isSending={isSending}
      onSend={send}
    />
  )
}

export const RequestFeedbackContainer = withLang(['RequestFeedback'])(Container)
