import { useForm } from 'react-hook-form'
import { Card } from '@/components/atoms/Card/Card'
import { FormFieldWrapper } from '@/components/atoms/FormFieldWrapper/FormFieldWrapper'
import { FormInput } from '@/components/molecules/FormInput/FormInput'
import { PasswordInput } from '@/components/molecules/PasswordInput/PasswordInput'
import { BottomBarType } from '@/components/organisms/ActionsBar/types'
import { Form } from '@/components/organisms/Form/Form'
import { getSubmitAction } from '@/components/organisms/Form/getSubmitAction'
import { Layout } from '@/components/templates/Layout/Layout'
import { MainWidth } from '@/components/templates/Layout/MainWidth'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import { InputType } from '@/helpers/constants/InputType'
import { requiredFieldRule } from '@/helpers/forms/requiredFieldRule'
import { trimFormValues } from '@/helpers/forms/trimFormValues'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../../config/pagePaths'
import { withLang } from '../../context/withLang'

interface ResetPasswordProps {
  dispatchResetPassword: (password: string) => Promise<{ ok?: boolean }>
}

const View = ({
  dispatchResetPassword,
  label,
}: ResetPasswordProps & LangProps<'Core', 'ResetPassword'>) => {
  const { control, formState, handleSubmit, setError } = useForm({
    mode: 'onChange',
    defaultValues: { password: '', confirmPassword: '' },
  })
  const submit = handleSubmit(async values => {
    const { password, confirmPassword } = trimFormValues(values)
    if (password !== confirmPassword) {
      const message = label('Ref: Password does not match')
      return setError('confirmPassword', { message }, { shouldFocus: true })
    }
    const { ok } = await dispatchResetPassword(password)
    // The link works once, so nothing leads back to it.
    if (ok) appHistory.replace(pagePaths.ResetPasswordSuccess)
    else appHistory.push(pagePaths.ResetPasswordFailure)
  })

  return (
    <TitledPage title={label('Enter your new password')} hasBackLink={false} withNavBar={false}>
      <Layout
        mainWidth={MainWidth.WIDE}
        bottomBar={{
          type: BottomBarType.ACTIONS_BAR,
          actions: [getSubmitAction(label('Validate'), formState, submit)],
        }}
      >
        <Card>
          <Form onSubmit={submit}>
            <FormFieldWrapper>
              <PasswordInput
                control={control}
                name="password"
                inputLabel={label('Password')}
                autoComplete="new-password"
                rules={requiredFieldRule(label('Password'), label)}
                labelFunc={label}
              />
            </FormFieldWrapper>
            <FormFieldWrapper>
              <FormInput
                control={control}
                name="confirmPassword"
                inputLabel={label('Confirm password')}
                inputType={InputType.PASSWORD}
                autoComplete="new-password"
                rules={requiredFieldRule(label('Confirm password'), label)}
              />
            </FormFieldWrapper>
          </Form>
        </Card>
      </Layout>
    </TitledPage>
  )
}

export const ResetPassword = withLang(['ResetPassword'])(View)
