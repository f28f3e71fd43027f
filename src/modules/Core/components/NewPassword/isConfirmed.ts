import type { UseFormSetError } from 'react-hook-form'
import type { Label } from '@/helpers/languages/types'
import type { NewPassword } from './NewPassword'

/** Whether both passwords are the same. If not, the form says so. */
export const isConfirmed = (
  { password, confirmPassword }: NewPassword,
  setError: UseFormSetError<NewPassword>,
  label: Label,
) => {
  if (password === confirmPassword) return true
  const message = label('Ref: Password does not match')
  setError('confirmPassword', { message }, { shouldFocus: true })
  return false
}
