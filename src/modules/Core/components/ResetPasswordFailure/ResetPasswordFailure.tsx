import { FailureIllustration } from '@/components/atoms/Illustrations/FailureIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { withLang } from '../../context/withLang'
import { openLoginPage } from '../../helpers/openLoginPage'

const ResetPasswordFailure = ({ label }: LangProps<'Core', 'ResetPasswordFailure'>) => (
  <NoticePage
    withNavBar={false}
    img={<FailureIllustration />}
    title={label('Password reset fail')}
    note={label('Ref: Error')}
    actions={[
      { label: label('Reset your password'), action: appHistory.goBack },
      { label: label('Go to login page'), action: openLoginPage },
    ]}
  />
)

export default withLang(['ResetPasswordFailure'])(ResetPasswordFailure)
