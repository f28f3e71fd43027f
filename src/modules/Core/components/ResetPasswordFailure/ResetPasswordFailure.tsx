/*
 * Tells that setting a new password has failed, or that nobody knows whether it has. It offers to
 * try again, to ask for another email or to log in, and the doubt decides both the texts and the
 * order of these actions.
 */
import { FailureIllustration } from '@/components/atoms/Illustrations/FailureIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { getFailureText } from '@/helpers/errors/getFailureText'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { useMayHaveArrived } from '@/helpers/navigation/useMayHaveArrived'
import { pagePaths } from '../../config/pagePaths'
import { withLang } from '../../context/withLang'
import { openLoginPage } from '../../helpers/openLoginPage'

const ResetPasswordFailure = ({
  label,
}: LangProps<'Core', 'ResetPasswordFailure' | 'ResetEmailSent'>) => {
  // ResetPassword pushes mayHaveArrived when it leads here: the new password may be in force
  // although no success was reported.
  const isUnclear = useMayHaveArrived()
  const logIn = { label: label('Go to login page'), action: openLoginPage }
  const retry = { label: label('Reset your password'), action: appHistory.goBack }
  // A link that was used, cut or replaced by a later one never works again.
  const askForLink = {
    label: label('Resend email'),
    action: () => appHistory.push(pagePaths.PasswordForgotten),
  }
  // In doubt, logging in comes first, since it shows whether the new password works. After a clear
  // failure it comes last.
  return (
    <NoticePage
      withNavBar={false}
      img={<FailureIllustration />}
      title={label(isUnclear ? 'Something went wrong' : 'Password reset fail')}
      note={label(isUnclear ? 'Ref: Log in to find out' : getFailureText('Ref: Error'))}
      actions={isUnclear ? [logIn, retry, askForLink] : [retry, askForLink, logIn]}
    />
  )
}

export default withLang(['ResetPasswordFailure', 'ResetEmailSent'])(ResetPasswordFailure)
