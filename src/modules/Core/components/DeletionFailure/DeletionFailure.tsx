import { useHistoryState } from 'wouter/use-browser-location'
import { FailureIllustration } from '@/components/atoms/Illustrations/FailureIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import type { ApiResult } from '@/helpers/fetch/types'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../../config/pagePaths'
import { withLang } from '../../context/withLang'

const DeletionFailure = ({ label }: LangProps<'Core', 'DeletionFailure'>) => {
  const state = useHistoryState<Pick<ApiResult<unknown>, 'mayHaveArrived'> | null>()
  return (
    <NoticePage
      withNavBar={false}
      img={<FailureIllustration />}
      title={label('sorry (standalone)', capitalize)}
      content={label(state?.mayHaveArrived ? 'Ref: No answer' : 'Ref: Body')}
      actions={[
        { label: label('Go to account'), action: () => appHistory.push(pagePaths.Account) },
      ]}
    />
  )
}

export default withLang(['DeletionFailure'])(DeletionFailure)
