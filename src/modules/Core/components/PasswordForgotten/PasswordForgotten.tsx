/*
 * Asks for an email address and has a message sent to it for resetting the password. The form
 * checks and trims the address, submit passes it to dispatchSendForbiddenEmail, and the answer
 * leads either to the page that confirms the sending or to an error above the form. Because the
 * user can leave during the wait, the answer is handled differently when the path has changed by
 * then.
 */
import { useState } from 'react'
import { useForm } from 'react-hook-form'
import { Card } from '@/components/atoms/Card/Card'
import { EmailInput } from '@/components/molecules/FormInput/EmailInput'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { tellFailure } from '@/components/molecules/Toast/tellFailure'
import { Form } from '@/components/organisms/Form/Form'
import { FormFieldWrapper } from '@/components/organisms/Form/FormFieldWrapper'
import { getSubmitAction } from '@/components/organisms/Form/getSubmitAction'
import { LayoutBehaviorType } from '@/components/templates/Layout/LayoutBehaviorType'
import { getBrandName } from '@/helpers/brand/getBrandName'
import { getFailureText } from '@/helpers/errors/getFailureText'
import { trimFormValues } from '@/helpers/forms/trimFormValues'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../../config/pagePaths'
import { withLang } from '../../context/withLang'
import { AccountFrame } from '../AccountFrame/AccountFrame'

export interface ResetEmailProps {
  /**
   * A missing ok counts as a failure, here as well as in ResetEmailSent, which takes the same
   * prop.
   */
  dispatchSendForbiddenEmail: (recipient: { email: string }) => Promise<{ ok?: boolean }>
}

const View = ({
  dispatchSendForbiddenEmail,
  label,
}: ResetEmailProps & LangProps<'Core', 'PasswordForgotten'>) => {
  const [hasFailed, setHasFailed] = useState(false)
  // Checks the address on each change and not just on submit, so that the formState given to the
  // submit action is up to date.
  const { control, formState, handleSubmit } = useForm({
    mode: 'onChange',
    defaultValues: { email: '' },
  })
  const submit = handleSubmit(async values => {
    // An error from an earlier attempt goes away before the new one starts.
    setHasFailed(false)
    // Has to be read before the wait: compared with the path afterwards, it tells whether the user
    // is still here.
    const { pathname } = appHistory.location
    const { ok } = await dispatchSendForbiddenEmail(trimFormValues(values))
    // Whoever has remembered the password meanwhile is typing it.
    if (appHistory.location.pathname !== pathname) return ok || tellFailure()
    // The address is not passed along here, as ResetEmailSent takes it as a prop.
    if (ok) appHistory.push(pagePaths.ResetEmailSent)
    else setHasFailed(true)
  })

  return (
    <AccountFrame
      title={label('Forgot your password?')}
      withNavBar={false}
      layoutBehaviorType={LayoutBehaviorType.CenteredPage}
      actions={[getSubmitAction(label('Continue'), formState, submit)]}
    >
      {hasFailed && (
        <Notification
          look={NotificationLook.ERROR}
          inheritStyle="mb-M"
          dismissable
          onDismiss={() => setHasFailed(false)}
        >
          {label(getFailureText('Ref: Something happened'))}
        </Notification>
      )}
      <Card>
        <Form onSubmit={submit}>
          <FormFieldWrapper>
            <EmailInput
              control={control}
              name="email"
              inputLabel={label('email')}
              inputMsg={label('Ref: Provide email', {
                replace: { app_name: getBrandName() ?? '' },
              })}
              labelFunc={label}
              required
            />
          </FormFieldWrapper>
        </Form>
      </Card>
    </AccountFrame>
  )
}

export const PasswordForgotten = withLang(['PasswordForgotten'])(View)
