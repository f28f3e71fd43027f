import { FailureIllustration } from '@/components/atoms/Illustrations/FailureIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { getFailureText } from '@/helpers/errors/getFailureText'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { useMayHaveArrived } from '@/helpers/navigation/useMayHaveArrived'
import { withLang } from '../../context/withLang'
import { openLoginPage } from '../../helpers/openLoginPage'

const ResetPasswordFailure = ({ label }: LangProps<'Core', 'ResetPasswordFailure'>) => {
  const isUnclear = useMayHaveArrived()
  const logIn = { label: label('Go to login page'), action: openLoginPage }
  const retry = { label: label('Reset your password'), action: appHistory.goBack }
  return (
    <NoticePage
      withNavBar={false}
      img={<FailureIllustration />}
      title={label(isUnclear ? 'Something went wrong' : 'Password reset fail')}
      note={label(isUnclear ? 'Ref: Log in to find out' : getFailureText('Ref: Error'))}
      actions={isUnclear ? [logIn, retry] : [retry, logIn]}
    />
  )
}

export default withLang(['ResetPasswordFailure'])(ResetPasswordFailure)
