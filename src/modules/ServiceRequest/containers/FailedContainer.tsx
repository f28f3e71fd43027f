/*
 * Shows what became of a request that did not get through, and leads back to the page from which
 * it can be sent again. It waits while the request is being sent or, if no answer came, until the
 * list has been looked up.
 */
import { useDispatch } from 'react-redux'
import { tellFailure } from '@/components/molecules/Toast/tellFailure'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { AppDispatch } from '@/helpers/store/types'
import { reopenRequest } from '../actions/reopenRequest'
import { Failed } from '../components/Failed/Failed'
import type { useSubmission } from './useSubmission'

interface FailedContainerProps {
  path: string
  submission: ReturnType<typeof useSubmission>
  /** The page from which the request can be sent again. */
  retryPath: string
}

export const FailedContainer = ({
  path,
  submission: { isSending, isUnanswered, isLookedUp },
  retryPath,
}: FailedContainerProps) => {
  const dispatch = useDispatch<AppDispatch>()
  if (isSending || (isUnanswered && !isLookedUp)) return <LoadingPage />
  const retry = async () => {
    const { pathname } = appHistory.location
    // A refused request is open at once. Otherwise true leads on, undefined brings a message, and
    // false does neither.
    const isOpen = !isUnanswered || (await dispatch(reopenRequest(path)))
    if (isOpen === undefined) tellFailure()
    // The user may have left during the wait and must not be pulled back.
    if (isOpen && appHistory.location.pathname === pathname) appHistory.returnTo(retryPath)
  }
  return <Failed mayHaveArrived={isUnanswered} onRetry={retry} />
}
