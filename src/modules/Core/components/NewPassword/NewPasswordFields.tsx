import { useFormContext } from 'react-hook-form'
import { FormFieldWrapper } from '@/components/atoms/FormFieldWrapper/FormFieldWrapper'
import { FormInput } from '@/components/molecules/FormInput/FormInput'
import { PasswordInput } from '@/components/molecules/PasswordInput/PasswordInput'
import { InputType } from '@/helpers/constants/InputType'
import { requiredFieldRule } from '@/helpers/forms/requiredFieldRule'
import type { Label } from '@/helpers/languages/types'
import type { NewPassword } from './NewPassword'

interface NewPasswordFieldsProps {
  /** What messages call the first field. */
  name?: string
  label: Label
}

/** A new password, typed twice. The form around it is provided by `FormProvider`. */
export const NewPasswordFields = ({ name, label }: NewPasswordFieldsProps) => {
  const { control, clearErrors } = useFormContext<NewPassword>()
  return (
    <>
      <FormFieldWrapper>
        <PasswordInput
          control={control}
          name="password"
          inputLabel={label('Password')}
          autoComplete="new-password"
          rules={requiredFieldRule(name ?? label('Password'), label)}
          labelFunc={label}
          onFocus={() => clearErrors('confirmPassword')}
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
    </>
  )
}
