/*
 * Shows the form fields together in one registration form, so that their labels, messages and
 * keyboard use can be tried. One form control is handed to all of them, and each field finds its
 * value there by name. Sending a valid form does nothing.
 */
import { useForm } from 'react-hook-form'
import { Form } from '@/components/organisms/Form/Form'
import { FormFieldWrapper } from '@/components/organisms/Form/FormFieldWrapper'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import { EmailInput } from './EmailInput'
import { FormInput } from './FormInput'
import { FormSelect } from './FormSelect'
import { PasswordInput } from './PasswordInput'
import { PhoneInput } from './PhoneInput'

const sites = [
  { value: 'campus', label: 'Haldenvoss Campus' },
  { value: 'hospital', label: 'Nordhafen Hospital' },
]

/**
 * The wrapper supplies the label function, which is why the gallery can render this without props.
 * The fields that word their own messages need it passed on.
 */
const Registration = withModuleLang()(({ label }: LangProps) => {
  // Validation runs with each change, yet the fields hold back an error until they are dirty or
  // the form was sent. "campus" has to be among the site values for the select to start with a
  // choice.
  const { control, handleSubmit } = useForm({
    mode: 'onChange',
    defaultValues: { name: '', email: '', phone: '', site: 'campus', password: '' },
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
        <FormSelect control={control} name="site" label="Site" options={sites} />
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
