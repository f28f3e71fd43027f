/*
 * Tells that sending failed and offers a way back to the form or to the home page. What it says
 * depends on the history state left by the navigation that led here, not on props or the store.
 */
import { useHistoryState } from 'wouter/use-browser-location'
import { FailureIllustration } from '@/components/atoms/Illustrations/FailureIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { getFailureText } from '@/helpers/errors/getFailureText'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { homePath } from '@/helpers/navigation/homePath'
import { pagePaths } from '../../config'
import { withLang } from '../../context/withLang'
import type { RetryState } from '../../types/RetryState'

const View = ({ label }: LangProps<'Feedback', 'CreateFailure'>) => {
  // The history state is null when the page is opened by its address, hence the empty object:
  // retry then leads to `pagePaths.Create`, and the text comes from `getFailureText`.
  const { retryPath = pagePaths.Create, mayHaveArrived } = useHistoryState<RetryState>() ?? {}
  return (
    <NoticePage
      img={<FailureIllustration />}
      title={label('sorry (standalone)', capitalize)}
      content={label(mayHaveArrived ? 'Ref: May have arrived' : getFailureText('Ref: Body'))}
      actions={[
        {
          label: label('retry', capitalize),
          action: () => appHistory.returnTo(retryPath),
        },
        { label: label('Go to home'), action: () => appHistory.push(homePath) },
      ]}
    />
  )
}

export const CreateFailure = withLang(['CreateFailure'])(View)
