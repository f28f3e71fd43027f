/*
 * Confirms that the email for resetting the password has been sent, and offers the login page or
 * another sending. The resend action uses the same kind of dispatch as the PasswordForgotten page,
 * and its progress is kept in one state that drives both the button and the message on top.
 */
import { useState } from 'react'
import { ButtonLook } from '@/components/atoms/Button/Button'
import { CheckSmallIcon } from '@/components/atoms/Icons/CheckSmallIcon'
import { SuccessIllustration } from '@/components/atoms/Illustrations/SuccessIllustration'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { getFailureText } from '@/helpers/errors/getFailureText'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../../config/pagePaths'
import { withLang } from '../../context/withLang'
import { openLoginPage } from '../../helpers/openLoginPage'
import type { ResetEmailProps } from '../PasswordForgotten/PasswordForgotten'

interface ResetEmailSentProps extends ResetEmailProps {
  /** Unknown after the page has been loaded anew. */
  email: string | undefined
}

const View = ({
  email,
  dispatchSendForbiddenEmail,
  label,
}: ResetEmailSentProps & LangProps<'Core', 'ResetEmailSent' | 'PasswordForgotten'>) => {
  // Undefined until the first resend. As a single value it cannot show success, failure and
  // loading at the same time.
  const [resending, setResending] = useState<'running' | 'done' | 'failed'>()

  const resend = async () => {
    // Without an address there is nothing to send to, so the user goes back to the form to enter
    // it again.
    if (!email) return appHistory.push(pagePaths.PasswordForgotten)
    // This also removes the message of an earlier resend, as both messages depend on this value.
    setResending('running')
    const { ok } = await dispatchSendForbiddenEmail({ email })
    // A missing ok ends as 'failed' too.
    setResending(ok ? 'done' : 'failed')
  }

  return (
    <NoticePage
      hasBackLink
      withNavBar={false}
      img={<SuccessIllustration />}
      topContent={
        <>
          {resending === 'done' && (
            <Notification look={NotificationLook.SUCCESS} icon={<CheckSmallIcon />}>
              {label('Ref: New email sent')}
            </Notification>
          )}
          {resending === 'failed' && (
            <Notification look={NotificationLook.ERROR}>
              {label(getFailureText('Ref: Something happened'))}
            </Notification>
          )}
        </>
      }
      title={label('Ref: Email sent title')}
      note={email && label('Ref: Email sent msg', { replace: { email_address: email } })}
      actions={[
        {
          label: label('Go to login page'),
          look: ButtonLook.SECONDARY,
          action: openLoginPage,
        },
        {
          label: label('Resend email'),
          look: ButtonLook.TERTIARY,
          loading: resending === 'running',
          action: resend,
        },
      ]}
    />
  )
}

/**
 * PasswordForgotten is listed as well, whose page shows the same 'Ref: Something happened' text.
 */
export const ResetEmailSent = withLang(['ResetEmailSent', 'PasswordForgotten'])(View)
