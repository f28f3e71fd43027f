/*
 * Renders the two inputs of a new password and registers them with the form found in the
 * surrounding context. Both are required, but whether they match isn't checked here: that is left
 * to whoever handles the submit.
 */
import { useFormContext } from 'react-hook-form'
import { InputType } from '@/components/atoms/Input/InputType'
import { FormInput } from '@/components/molecules/FormInput/FormInput'
import { PasswordInput } from '@/components/molecules/FormInput/PasswordInput'
import { FormFieldWrapper } from '@/components/organisms/Form/FormFieldWrapper'
import { requiredFieldRule } from '@/helpers/forms/requiredFieldRule'
import type { Label } from '@/helpers/languages/types'
import type { NewPassword } from './NewPassword'

/**
 * `name` changes only the wording of the first field's required message; `inputLabels` replaces
 * both visible labels.
 */
interface NewPasswordFieldsProps {
  /** What messages call the first field. */
  name?: string
  /** What stands above the fields, in place of their names. */
  inputLabels?: NewPassword
  label: Label
}

/** A new password, typed twice. The form around it is provided by `FormProvider`. */
export const NewPasswordFields = ({ name, inputLabels, label }: NewPasswordFieldsProps) => {
  // Without a provider above there is no context to destructure, and rendering fails.
  // `clearErrors` serves the first field: focusing it removes the error on the second, as a
  // mismatch may no longer hold once the first is edited.
  const { control, clearErrors } = useFormContext<NewPassword>()
  return (
    <>
      <FormFieldWrapper>
        <PasswordInput
          control={control}
          name="password"
          inputLabel={inputLabels?.password ?? label('Password')}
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
          inputLabel={inputLabels?.confirmPassword ?? label('Confirm password')}
          inputType={InputType.PASSWORD}
          autoComplete="new-password"
          rules={requiredFieldRule(label('Confirm password'), label)}
        />
      </FormFieldWrapper>
    </>
  )
}
