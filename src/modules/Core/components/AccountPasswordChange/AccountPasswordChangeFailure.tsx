import { useHistoryState } from 'wouter/use-browser-location'
import { FailureIllustration } from '@/components/atoms/Illustrations/FailureIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import type { ApiResult } from '@/helpers/fetch/types'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../../config/pagePaths'
import { withLang } from '../../context/withLang'

const View = ({ label }: LangProps<'Core', 'AccountPasswordChangeFailure'>) => {
  const state = useHistoryState<Pick<ApiResult<unknown>, 'mayHaveArrived'> | null>()
  return (
    <NoticePage
      withNavBar={false}
      img={<FailureIllustration />}
      title={label('Something went wrong', capitalize)}
      content={label(state?.mayHaveArrived ? 'Ref: No answer' : 'Ref: Error message', capitalize)}
      actions={[
        {
          label: label('Change password', capitalize),
          action: () => appHistory.push(pagePaths.AccountPasswordChange),
        },
        { label: label('Go to home', capitalize), action: () => appHistory.push(pagePaths.Home) },
      ]}
    />
  )
}

export const AccountPasswordChangeFailure = withLang(['AccountPasswordChangeFailure'])(View)
