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
  return (
    <NoticePage
      withNavBar={false}
      img={<FailureIllustration />}
      title={label(isUnclear ? 'Something went wrong' : 'Password reset fail')}
      note={label(isUnclear ? 'Ref: No answer' : getFailureText('Ref: Error'))}
      actions={[
        { label: label('Reset your password'), action: appHistory.goBack },
        { label: label('Go to login page'), action: openLoginPage },
      ]}
    />
  )
}

export default withLang(['ResetPasswordFailure'])(ResetPasswordFailure)
