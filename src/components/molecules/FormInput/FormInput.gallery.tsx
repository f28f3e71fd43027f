import { useForm } from 'react-hook-form'
import { FormFieldWrapper } from '@/components/atoms/FormFieldWrapper/FormFieldWrapper'
import { EmailInput } from '@/components/molecules/EmailInput/EmailInput'
import { PasswordInput } from '@/components/molecules/PasswordInput/PasswordInput'
import { PhoneInput } from '@/components/molecules/PhoneInput/PhoneInput'
import { Form } from '@/components/organisms/Form/Form'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import { FormInput } from './FormInput'

const Registration = withModuleLang()(({ label }: LangProps) => {
  const { control, handleSubmit } = useForm({
    mode: 'onChange',
    defaultValues: { name: '', email: '', phone: '', password: '' },
  })
  return (
    <Form onSubmit={handleSubmit(() => {})}>
      <FormFieldWrapper>
        <FormInput
          control={control}
          name="name"
          inputLabel="Name"
          rules={{ required: 'Name is required' }}
        />
      </FormFieldWrapper>
      <FormFieldWrapper>
        <EmailInput control={control} name="email" inputLabel="Email" labelFunc={label} required />
      </FormFieldWrapper>
      <FormFieldWrapper>
        <PhoneInput control={control} name="phone" inputLabel="Mobile phone" labelFunc={label} />
      </FormFieldWrapper>
      <FormFieldWrapper>
        <PasswordInput
          control={control}
          name="password"
          inputLabel="Password"
          labelFunc={label}
          required
        />
      </FormFieldWrapper>
    </Form>
  )
})

export const gallery = {
  title: 'FormInput',
  states: { 'Press Enter to send': () => <Registration /> },
}
