/*
 * Adds strength rules to a form input and, unless switched off, a checklist that marks them one by
 * one. The same rules feed both: joined into one pattern they decide whether the form is valid,
 * and singly they fill the list.
 */
import { useId } from 'react'
import { type FieldPath, type FieldValues, useController } from 'react-hook-form'
import { InputType } from '@/components/atoms/Input/InputType'
import type { Label } from '@/helpers/languages/types'
import { FormInput, type FormInputProps } from './FormInput'
import { PasswordValidation } from './PasswordValidation'

type PasswordInputProps<
  Values extends FieldValues,
  Name extends FieldPath<Values>,
> = FormInputProps<Values, Name> & {
  labelFunc: Label
  /** Lists the rules of a good password below the field, which then needs no messages. */
  extendedValidation?: boolean
}

/**
 * The order here is the order of the checklist, and each key completes a text key there. Only the
 * source goes into the joined pattern, so a flag on a rule would be lost.
 */
const passwordRules = {
  min8Characters: /.{8}/,
  min1Number: /[0-9]/,
  min1Letter: /[A-Za-z]/,
  min1SpecialChar: /[#?!@$%^&*+,\-._)(='"[\]{}|~`]/,
}

/** Matches what passes every rule. */
const strongPassword = new RegExp(
  `^${Object.values(passwordRules)
    .map(({ source }) => `(?=.*${source})`)
    .join('')}`,
)

export const PasswordInput = <Values extends FieldValues, Name extends FieldPath<Values>>({
  labelFunc,
  extendedValidation = true,
  control,
  name,
  required,
  rules,
  ...input
}: PasswordInputProps<Values, Name>) => {
  const id = useId()
  // With the checklist the messages are empty, but the errors still count and mark the field as
  // invalid. Rules of the caller come last and replace a built-in one of the same name.
  const allRules = {
    pattern: {
      value: strongPassword,
      message: extendedValidation ? '' : labelFunc('Ref: Input password error strength'),
    },
    required: required && {
      value: true,
      message: extendedValidation
        ? ''
        : labelFunc('Ref: Input required', { replace: { input_name: labelFunc('Password') } }),
    },
    ...rules,
  }
  // Reads value and state for the checklist. FormInput registers the same field again, so both
  // must get the same rules.
  const { field, fieldState } = useController({ control, name, rules: allRules })

  return (
    <>
      <FormInput
        inputType={InputType.PASSWORD}
        aria-describedby={extendedValidation ? id : undefined}
        {...input}
        control={control}
        name={name}
        rules={allRules}
      />
      {extendedValidation && (
        <PasswordValidation
          id={id}
          rules={passwordRules}
          value={field.value}
          label={labelFunc}
          // A password may be there from an earlier try.
          triggerValidation={fieldState.isDirty || Boolean(field.value)}
        />
      )}
    </>
  )
}
