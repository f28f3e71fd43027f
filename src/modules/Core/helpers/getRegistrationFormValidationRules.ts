import { emailPattern } from '@/helpers/forms/emailPattern'
import type { NewUser } from '../types/NewUser'

export interface NewUserForm extends NewUser {
  passwordConfirmation: string
}

/** What the back end asks of the password of a former guest. */
const passwordPatterns = [/^[^_].{7}/s, /[a-z]/, /[A-Z]/, /[0-9]/, /\W/]

/** By the names of the fields, which are also the keys of their texts. */
export const getRegistrationFormValidationRules = (form: NewUserForm) => ({
  Email: () => emailPattern.test(form.email),
  'First name': () => form.firstName !== '',
  'Last name': () => form.lastName !== '',
  Password: () => passwordPatterns.every(pattern => pattern.test(form.password)),
  'Password confirmation': () => form.passwordConfirmation === form.password,
})
