/*
 * Checks the lookup with a `label` that returns its key; `constructor` stands for names that plain
 * objects inherit.
 */
import { expect, test } from 'vitest'
import { getErrors } from './getErrors'

test('every error code has a text, an unknown one that of any error', () => {
  const texts = getErrors(['INDEX_DB_SUPPORT', 'constructor'], key => key)
  expect(texts).toEqual(['Ref: Missing IndexDb support', 'Ref: Generic Error Body'])
  expect(getErrors([], key => key)).toBeUndefined()
})
