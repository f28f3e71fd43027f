import { InputType } from '@/components/atoms/Input/InputType'
import { createPatternInput } from './createPatternInput'

export const PhoneInput = createPatternInput({
  inputType: InputType.TEL,
  // At least six digits; the range from the blank to "+" holds the usual separators.
  pattern: /^[ -+().]*(?:\d[ -+().]*){6,}$/,
  message: 'Enter a valid phone number',
  fieldName: 'phone',
})
