import type { Label } from '@/helpers/languages/types'

/** The field wants a value, and blanks alone are none. `name` is what the user reads. */
export const requiredFieldRule = (name: string, label: Label) => {
  const required = label('Ref: Input required', { replace: { input_name: name } })
  const whitespace = (value: unknown) => typeof value !== 'string' || /\S/.test(value) || required
  return { required, validate: { whitespace } }
}
