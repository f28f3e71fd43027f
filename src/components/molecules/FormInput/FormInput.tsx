/*
 * Connects the plain input to a form field: value and events go through the controller, and an
 * error reaches the input once it may be shown.
 */
import { type FieldPath, type FieldValues, useController } from 'react-hook-form'
import { Input, type InputProps } from '@/components/atoms/Input/Input'
import type { FormFieldProps } from './FormFieldProps'
import { getShownError } from './getShownError'

export type FormInputProps<
  Values extends FieldValues,
  Name extends FieldPath<Values>,
> = FormFieldProps<Values, Name> & Omit<InputProps, keyof FormFieldProps<Values, Name>>

export const FormInput = <Values extends FieldValues, Name extends FieldPath<Values>>({
  control,
  name,
  rules,
  ...input
}: FormInputProps<Values, Name>) => {
  const { field, ...state } = useController({ control, name, rules })
  const error = getShownError(state)

  // The order of props matters: a caller may override required, but not name, value or handlers.
  // Null and undefined become an empty string, which keeps the input controlled.
  return (
    <Input
      required={Boolean(rules?.required)}
      {...input}
      name={name}
      value={String(field.value ?? '')}
      hasError={Boolean(error)}
      statusMessage={error?.message}
      onInputChange={field.onChange}
      onBlur={field.onBlur}
      inputRef={field.ref}
    />
  )
}
