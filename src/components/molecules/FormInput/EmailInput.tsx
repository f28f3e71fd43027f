/*
 * Sets up an email field through the factory beside it, which adds the pattern and required rules.
 */
import { InputType } from '@/components/atoms/Input/InputType'
import { emailPattern } from '@/helpers/forms/emailPattern'
import { createPatternInput } from './createPatternInput'

export const EmailInput = createPatternInput({
  inputType: InputType.EMAIL,
  pattern: emailPattern,
  message: 'Enter a valid email address',
  fieldName: 'email',
})
