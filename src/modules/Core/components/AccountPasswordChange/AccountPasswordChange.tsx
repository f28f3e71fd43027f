/*
 * Shows the form for a new password and hands the entries to `changePassword`. A submit has to
 * pass the rules of the fields and then `isConfirmed` before the caller hears of it. An error that
 * the caller returns is shown at the old password; any other outcome is the caller's to handle, as
 * this page does not navigate.
 */
import { FormProvider, useForm } from 'react-hook-form'
import { Card } from '@/components/atoms/Card/Card'
import { InputType } from '@/components/atoms/Input/InputType'
import { TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { FormInput } from '@/components/molecules/FormInput/FormInput'
import { Form } from '@/components/organisms/Form/Form'
import { FormFieldWrapper } from '@/components/organisms/Form/FormFieldWrapper'
import { getSubmitAction } from '@/components/organisms/Form/getSubmitAction'
import { requiredFieldRule } from '@/helpers/forms/requiredFieldRule'
import { trimFormValues } from '@/helpers/forms/trimFormValues'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import { AccountFrame } from '../AccountFrame/AccountFrame'
import { isConfirmed } from '../NewPassword/isConfirmed'
import type { NewPassword } from '../NewPassword/NewPassword'
import { NewPasswordFields } from '../NewPassword/NewPasswordFields'

/**
 * The old password is part of the values even when the form does not ask for it; without `typed`
 * it is then an empty string.
 */
export interface Passwords extends NewPassword {
  /** As it was typed. */
  currentPassword: string
}

type OldPasswordError = 'Ref: Old password does not match' | 'Ref: Old password may have changed'

interface AccountPasswordChangeProps {
  /** What was typed before, when it could not be saved. */
  typed?: Passwords
  /** Not every brand asks for the old one. */
  isOldPasswordAsked: boolean
  /** Says what is wrong with the old password, if it is that. */
  changePassword: (passwords: Passwords) => Promise<OldPasswordError | undefined>
}

const View = ({
  typed = { currentPassword: '', password: '', confirmPassword: '' },
  isOldPasswordAsked,
  changePassword,
  label,
}: AccountPasswordChangeProps & LangProps<'Core', 'AccountPasswordChange'>) => {
  // `typed` fills the fields when the form is first set up, and a later change of it does not
  // reach them.
  const form = useForm({ mode: 'onChange', defaultValues: typed })
  // Both the button in the frame and the form's own `onSubmit` use this function, so they run the
  // same checks.
  const submit = form.handleSubmit(async entered => {
    const values = trimFormValues(entered)
    // `isConfirmed` gets `setError` to report at the fields, so a false result needs no message
    // here.
    if (!isConfirmed(values, form.setError, label)) return
    // The order in this object matters: `currentPassword` comes after the spread and replaces the
    // trimmed value. The old password has to match what was once set, so a space at its end must
    // reach the caller.
    const error = await changePassword({ ...values, currentPassword: entered.currentPassword })
    if (error) form.setError('currentPassword', { message: label(error) }, { shouldFocus: true })
  })

  return (
    <AccountFrame
      title={label('Password')}
      withNavBar={false}
      actions={[getSubmitAction(label('Change password', capitalize), form.formState, submit)]}
    >
      <Card
        overTitle={{
          tag: TitleTag.H2,
          size: TitleSize.HEADLINES,
          children: label('Change your password here'),
        }}
      >
        <FormProvider {...form}>
          <Form onSubmit={submit}>
            {isOldPasswordAsked && (
              <FormFieldWrapper>
                <FormInput
                  control={form.control}
                  name="currentPassword"
                  inputLabel={label('Your old password')}
                  inputType={InputType.PASSWORD}
                  autoComplete="current-password"
                  rules={requiredFieldRule(label('Your old password'), label)}
                />
              </FormFieldWrapper>
            )}
            <NewPasswordFields
              name={label('New password')}
              inputLabels={{
                password: label('Type in your new password'),
                confirmPassword: label('Re-type in your new password'),
              }}
              label={label}
            />
          </Form>
        </FormProvider>
      </Card>
    </AccountFrame>
  )
}

/** For users who sign in with a password. */
export const AccountPasswordChange = withLang(['AccountPasswordChange'])(View)
