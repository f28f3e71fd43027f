/*
 * Tells the user that sending a request did not end well, and offers two ways on. Everything turns
 * on mayHaveArrived, which picks both the text and the pair of actions.
 */
import { FailureIllustration } from '@/components/atoms/Illustrations/FailureIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { getFailureText } from '@/helpers/errors/getFailureText'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { homePath } from '@/helpers/navigation/homePath'
import { pagePaths } from '../../config'
import { withLang } from '../../context/withLang'

interface FailedProps {
  /** No answer has come: only the list can tell what became of the request. */
  mayHaveArrived: boolean
  /**
   * Offered in both cases, though not in the same place.
   */
  onRetry: () => void
}

const View = ({
  mayHaveArrived,
  onRetry,
  label,
}: FailedProps & LangProps<'ServiceRequest', 'Failed'>) => {
  // Comes first after a definite failure, where trying again is the obvious step. If the request
  // may have arrived, it comes second, since another attempt could create it twice.
  const retry = { label: label('retry', capitalize), action: onRetry }
  const goHome = {
    label: label('to home (as in navigate to the homepage)', capitalize),
    action: () => appHistory.push(homePath),
  }
  // Offered only when the outcome is unknown, and then first, so that the user can look in the
  // list before sending again.
  const seeRequests = {
    label: label('Ref: See your requests'),
    action: () => appHistory.push(pagePaths.Home),
  }
  return (
    <NoticePage
      img={<FailureIllustration />}
      title={label('sorry (standalone)', capitalize)}
      content={label(
        mayHaveArrived ? 'Ref: Request may have arrived' : getFailureText('Ref: Body'),
      )}
      actions={mayHaveArrived ? [seeRequests, retry] : [retry, goHome]}
      withNavBar={false}
    />
  )
}

export const Failed = withLang(['Failed'])(View)
