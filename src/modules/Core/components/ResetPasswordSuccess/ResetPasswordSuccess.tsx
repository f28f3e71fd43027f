import { SuccessIllustration } from '@/components/atoms/Illustrations/SuccessIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../../config/pagePaths'
import { withLang } from '../../context/withLang'

const ResetPasswordSuccess = ({ label }: LangProps<'Core', 'ResetPasswordSuccess'>) => (
  <NoticePage
    withNavBar={false}
    img={<SuccessIllustration />}
    title={label('Ref: Password changed')}
    actions={[{ label: label('Go to login page'), action: () => appHistory.push(pagePaths.Home) }]}
  />
)

export default withLang(['ResetPasswordSuccess'])(ResetPasswordSuccess)
