/*
 * Ties a form to the draft that the store keeps under its path. Typing merges changes into that
 * draft; sending posts a body that the form has put together and then acts on the outcome. Success
 * clears the draft, while failure leaves it there for a retry.
 */
import { useDispatch, useSelector } from 'react-redux'
import { ErrorFilledIcon } from '@/components/atoms/Icons/ErrorFilledIcon'
import { useLostAnswer } from '@/components/hooks/useLostAnswer'
import { showToast } from '@/components/molecules/Toast/showToast'
import { getFailureText } from '@/helpers/errors/getFailureText'
import { useRunning } from '@/helpers/fetch/useRunning'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { withLang } from '../context/withLang'
import { feedback } from '../slice'
import type { FeedbackBody } from '../types/FeedbackBody'
import type { FeedbackDraft } from '../types/FeedbackDraft'
import type { RetryState } from '../types/RetryState'

export interface ResultPaths {
  successPath: string
  failurePath: string
}

const Failure = withLang(['CreateFailure'])(
  ({ mayHaveArrived, label }: RetryState & LangProps<'Feedback', 'CreateFailure'>) =>
    label(mayHaveArrived ? 'Ref: May have arrived' : getFailureText('Ref: Body')),
)

/** What somebody writes on the form at an address, whatever pages come and go, and how it is sent. */
export const useFeedbackForm = (path: string, { successPath, failurePath }: ResultPaths) => {
  const dispatch = useDispatch<AppDispatch>()
  const draft = useSelector(({ Feedback }: RootState) => Feedback?.drafts[path])
  const isSending = useRunning(feedback).length > 0
  useLostAnswer(isSending, { name: path })

  const change = (changes: FeedbackDraft) => dispatch({ type: 'FEEDBACK_CHANGED', path, changes })

  const send = async (body: FeedbackBody) => {
    // Reads the value of the last render, so a press does nothing once the form has been drawn as
    // sending.
    if (isSending) return
    const { pathname } = appHistory.location
    const { ok, mayHaveArrived } = await dispatch(feedback(body))
    // `draft` is the one of the render in which sending began. The reducer compares it with the
    // current one, so what was typed during the call is kept.
    if (ok) dispatch({ type: 'FEEDBACK_SENT', path, sent: draft })
    // Who has left in the meantime is not moved to a result page: a failure becomes a toast, and a
    // success stays silent. Only the pathname counts, not the query.
    if (appHistory.location.pathname !== pathname) {
      if (!ok) showToast('error', <Failure mayHaveArrived={mayHaveArrived} />, ErrorFilledIcon)
      return
    }
    if (ok) return appHistory.replace(successPath)
    const state: RetryState = { retryPath: path, mayHaveArrived }
    appHistory.push(failurePath, state)
  }
  return { draft: draft ?? {}, isSending, change, send }
}
