/*
 * Lets a user who is greeted by name choose a new password. The password goes from NewPasswordPage
 * through submit to changePassword, and what that gives back is kept as state and decides which
 * error is shown. Nothing here leads on after a success: undefined just leaves the page without a
 * message, so moving on is up to whoever passes changePassword.
 */
import { useState } from 'react'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { getFailureText } from '@/helpers/errors/getFailureText'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import { NewPasswordPage } from '../NewPassword/NewPasswordPage'

type PasswordProblem = 'weak' | 'failed'

interface PasswordChangeProps {
  userFullName: string
  /** Gives what keeps the user here: another weak password, or a failure. */
  changePassword: (password: string) => Promise<PasswordProblem | undefined>
}

const View = ({
  userFullName,
  changePassword,
  label,
}: PasswordChangeProps & LangProps<'Core', 'PasswordChange'>) => {
  const [problem, setProblem] = useState<PasswordProblem>()
  const submit = async (password: string) => {
    // Takes away the message of the last attempt, so that it does not stand there while the new
    // one is running.
    setProblem(undefined)
    // A failure has to come back as 'failed', since a rejected promise would set no problem and
    // show no message.
    setProblem(await changePassword(password))
  }

  return (
    <NewPasswordPage
      title={label('Change Password')}
      name={label('New password')}
      action={label('Continue', capitalize)}
      onSubmit={submit}
      label={label}
    >
      <Title tag={TitleTag.H1} size={TitleSize.HEADLINES}>
        {label('Welcome', capitalize)} {userFullName}
      </Title>
      <p>{label('Ref: Password message', capitalize)}</p>
      {problem && (
        <Notification look={NotificationLook.ERROR} inheritStyle="mb-M">
          {label(problem === 'weak' ? 'Ref: Input password error strength' : getFailureText())}
        </Notification>
      )}
    </NewPasswordPage>
  )
}

export const PasswordChange = withLang(['PasswordChange'])(View)
