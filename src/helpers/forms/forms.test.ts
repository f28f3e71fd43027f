/*
 * Pins down the edge cases of the form helpers: empty but known values, values that are not texts,
 * and blanks.
 */
import { expect, test } from 'vitest'
import { getFormDefaultValues } from './getFormDefaultValues'
import { requiredFieldRule } from './requiredFieldRule'
import { trimFormValues } from './trimFormValues'

test('a form starts with the known values of its own fields', () => {
  const fields = { email: { defaultValue: '-' }, city: { defaultValue: '-' } }
  // The empty `email` still beats its default, and `phone` is left out as no field has that name.
  const values = { email: '', phone: '1' }
  expect(getFormDefaultValues(fields, values)).toEqual({ email: '', city: '-' })
})

test('texts are trimmed at any depth, all else stays', () => {
  const day = new Date()
  const values = { name: ' Ada ', age: 3, tags: [' a', { deep: 'b ' }], day, none: null }
  expect(trimFormValues(values)).toEqual({ ...values, name: 'Ada', tags: ['a', { deep: 'b' }] })
  // `toEqual` would accept a copy of the date; `toBe` shows that the same object is passed on.
  expect(trimFormValues(values).day).toBe(day)
})

test('blanks do not fill a required field', () => {
  // This label gives back its replacements, so the message shows that the name has reached it.
  const { required, validate } = requiredFieldRule('Email', (_, { replace } = {}) =>
    JSON.stringify(replace),
  )
  expect(required).toBe('{"input_name":"Email"}')
  expect([' \n', '', ' a ', 0, false].map(validate.whitespace)).toEqual([
    required,
    required,
    true,
    true,
    true,
  ])
})
