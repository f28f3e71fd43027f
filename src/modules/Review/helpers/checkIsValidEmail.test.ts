/*
 * Checks addresses against the pattern, including that the last part has two or three characters:
 * '.de' passes, '.info' does not.
 */
import { expect, test } from 'vitest'
import { checkIsValidEmail } from './checkIsValidEmail'

test.for([
  ['ada@site.de', true],
  ['ada.b-c_d@dining-hall.site.co.uk', true],
  ['ada+lunch@site.de', false],
  ['ada@site.x', false],
  ['ada@site.info', false],
  ['ada@site', false],
  ['', false],
  // Must not keep the page busy for minutes.
  ['a'.repeat(5000), false],
  [`a@${'aa.'.repeat(1000)}`, false],
] as const)('"%s" is an address: %s', ([email, isValid]) => {
  // The time limit catches a pattern that backtracks heavily on long input.
  const start = performance.now()
  expect(checkIsValidEmail(email)).toBe(isValid)
  expect(performance.now() - start).toBeLessThan(500)
})
