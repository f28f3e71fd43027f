/*
 * Configures the shared pattern field for email addresses; the field name stands in for a missing
 * label in the required message.
 */
import { InputType } from '@/components/atoms/Input/InputType'
import { createPatternInput } from '@/components/molecules/FormInput/createPatternInput'
import { emailPattern } from '@/helpers/forms/emailPattern'

export const EmailInput = createPatternInput({
  inputType: InputType.EMAIL,
  pattern: emailPattern,
  message: 'Enter a valid email address',
  fieldName: 'email',
})
