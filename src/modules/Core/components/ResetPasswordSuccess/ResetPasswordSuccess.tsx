/*
 * Confirms the new password and offers the login page as the one action; ResetPassword replaces
 * its own history entry with this page, so going back does not reopen the form.
 */
import { SuccessIllustration } from '@/components/atoms/Illustrations/SuccessIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import { openLoginPage } from '../../helpers/openLoginPage'

const ResetPasswordSuccess = ({ label }: LangProps<'Core', 'ResetPasswordSuccess'>) => (
  <NoticePage
    withNavBar={false}
    img={<SuccessIllustration />}
    title={label('Ref: Password changed')}
    actions={[{ label: label('Go to login page'), action: openLoginPage }]}
  />
)

export default withLang(['ResetPasswordSuccess'])(ResetPasswordSuccess)
