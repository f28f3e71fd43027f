/*
 * Tells that a message could not be sent, or that it may have arrived all the same, and offers a
 * way back to the form or to the home page. Which text is shown and where a retry leads depend on
 * the history state that came with the navigation.
 */
import { useHistoryState } from 'wouter/use-browser-location'
import { FailureIllustration } from '@/components/atoms/Illustrations/FailureIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { getFailureText } from '@/helpers/errors/getFailureText'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { homePath } from '@/helpers/navigation/homePath'
import type { RetryState } from '@/modules/Feedback/types/RetryState'
import { pagePaths } from '../../config'
import { withLang } from '../../context/withLang'

const View = ({ label }: LangProps<'Contacts', 'FormSubmissionFailure'>) => {
  // Opened directly, the page has no such state. It then falls back to the contact form without a
  // subject or site, and to the text of an ordinary failure.
  const { retryPath = pagePaths.ContactForm, mayHaveArrived } = useHistoryState<RetryState>() ?? {}
  return (
    <NoticePage
      img={<FailureIllustration />}
      title={label('sorry (standalone)', capitalize)}
      content={label(
        mayHaveArrived ? 'Ref: May have arrived' : getFailureText('Ref: Message body'),
      )}
      actions={[
        {
          label: label('retry', capitalize),
          action: () => appHistory.returnTo(retryPath),
        },
        {
          label: label('to home (as in navigate to the homepage)', capitalize),
          action: () => appHistory.push(homePath),
        },
      ]}
    />
  )
}

export const FormSubmissionFailure = withLang(['FormSubmissionFailure'])(View)
