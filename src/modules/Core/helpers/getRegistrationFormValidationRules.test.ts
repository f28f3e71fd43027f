/*
 * Lays a few changes over a form that passes, and compares the names of the rules that then fail,
 * in the order in which the rules are declared.
 */
import { expect, test } from 'vitest'
import { checkRequiredFields } from '@/components/organisms/Form/checkRequiredFields'
import { getRegistrationFormValidationRules } from './getRegistrationFormValidationRules'

const form = {
  email: 'ada@site.example',
  firstName: 'Ada',
  lastName: 'Byron',
  password: 'Secret1!',
  passwordConfirmation: 'Secret1!',
}
/**
 * Sets both fields alike, so that the rule for the confirmation stays out of the result.
 */
const withPassword = (password: string) => ({ password, passwordConfirmation: password })

// \W takes the é, but not an underscore, so Secret1_ lacks a special character. _Secret1! has one
// and fails only at the first pattern, which bars a leading underscore.
test.for<[what: string, changes: Partial<typeof form>, missing: string[]]>([
  ['everything', {}, []],
  ['an accent as special character', withPassword('Secrét12'), []],
  ['an underscore as special character', withPassword('Secret1_'), ['Password']],
  ['an underscore at the start', withPassword('_Secret1!'), ['Password']],
  ['seven characters', withPassword('Secre1!'), ['Password']],
  ['another confirmation', { passwordConfirmation: 'secret1!' }, ['Password confirmation']],
  ['a short top-level domain', { email: 'ada@site.e' }, ['Email']],
  ['no names', { firstName: '', lastName: '' }, ['First name', 'Last name']],
])('with %s, the rules name what is missing', ([, changes, missing]) => {
  const rules = getRegistrationFormValidationRules({ ...form, ...changes })
  expect(checkRequiredFields<string>(rules).missingInfo).toEqual(missing)
})
