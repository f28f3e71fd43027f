import { SuccessIllustration } from '@/components/atoms/Illustrations/SuccessIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../../config/pagePaths'
import { withLang } from '../../context/withLang'

const View = ({ label }: LangProps<'Core', 'AccountPasswordChangeSuccess'>) => (
  <NoticePage
    withNavBar={false}
    img={<SuccessIllustration />}
    title={label('Your password has been changed', { textTransform: 'capitalize' })}
    actions={[
      {
        label: label('Go to home', { textTransform: 'capitalize' }),
        action: () => appHistory.push(pagePaths.Home),
      },
    ]}
  />
)

export const AccountPasswordChangeSuccess = withLang(['AccountPasswordChangeSuccess'])(View)
