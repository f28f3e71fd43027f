/*
 * Takes a new password from NewPasswordPage, sends it off and leads to a page for success or for
 * failure, so no result is shown here.
 */
import type { ApiResult } from '@/helpers/fetch/types'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../../config/pagePaths'
import { withLang } from '../../context/withLang'
import { NewPasswordPage } from '../NewPassword/NewPasswordPage'

interface ResetPasswordProps {
  dispatchResetPassword: (password: string) => Promise<ApiResult<unknown>>
}

const View = ({
  dispatchResetPassword,
  label,
}: ResetPasswordProps & LangProps<'Core', 'ResetPassword'>) => {
  // A failure is pushed and not replaced, because the retry on the failure page goes back in the
  // history to this form. It takes mayHaveArrived along, which changes what that page says.
  const submit = async (password: string) => {
    const { ok, mayHaveArrived } = await dispatchResetPassword(password)
    // The link works once, so nothing leads back to it.
    if (ok) appHistory.replace(pagePaths.ResetPasswordSuccess)
    else appHistory.push(pagePaths.ResetPasswordFailure, { mayHaveArrived })
  }

  return (
    <NewPasswordPage
      title={label('Enter your new password')}
      action={label('Validate')}
      onSubmit={submit}
      label={label}
    />
  )
}

export const ResetPassword = withLang(['ResetPassword'])(View)
