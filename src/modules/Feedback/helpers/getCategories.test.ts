/*
 * Checks that names are trimmed and empty ones dropped, and that an option without any usable name
 * gives the two defaults.
 */
import { expect, test } from 'vitest'
import { getCategories } from './getCategories'

const usual = ['default category example 1', 'default category example 2']

test.for([
  [' Food ; Cleaning; ', ['Food', 'Cleaning']],
  [' ; ;', usual],
  ['', usual],
  ['false', usual],
  [null, usual],
] as const)('the option %j gives %j', ([value, categories]) => {
  expect(getCategories({ CATEGORIES: { name: 'Categories', value } })).toEqual(categories)
})
