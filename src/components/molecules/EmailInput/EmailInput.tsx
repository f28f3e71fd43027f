import { createPatternInput } from '@/components/molecules/FormInput/createPatternInput'
import { InputType } from '@/helpers/constants/InputType'

export const EmailInput = createPatternInput({
  inputType: InputType.EMAIL,
  pattern: /^[^\s@]+@([^\s@.,]+\.)+[^\s@.,]{2,}$/,
  message: 'Enter a valid email address',
  fieldName: 'email',
})
