import type { FieldPath, FieldValues } from 'react-hook-form'
import type { InputType } from '@/components/atoms/Input/InputType'
import type { Label, SharedKey } from '@/helpers/languages/types'
import { FormInput, type FormInputProps } from './FormInput'

interface PatternInputOptions {
  inputType: InputType
  pattern: RegExp
  /** Says that the value doesn't match. */
  message: SharedKey
  /** Names the field in messages when it has no label. */
  fieldName: SharedKey
}

/** Makes a form field for values of a known form, such as addresses. */
export const createPatternInput =
  ({ inputType, pattern, message, fieldName }: PatternInputOptions) =>
  <Values extends FieldValues, Name extends FieldPath<Values>>({
    labelFunc,
    required,
    ...input
  }: FormInputProps<Values, Name> & { labelFunc: Label }) => (
    <FormInput
      inputType={inputType}
      autoComplete={inputType}
      rules={{
        pattern: { value: pattern, message: labelFunc(message) },
        required:
          required &&
          labelFunc('Ref: Input required', {
            replace: { input_name: input.inputLabel ?? labelFunc(fieldName) },
          }),
      }}
      {...input}
    />
  )
