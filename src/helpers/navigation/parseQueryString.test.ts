/*
 * One query covers names without "=", a second "=", duplicates and a malformed "%", which stays.
 */
import { expect, test } from 'vitest'
import { parseQueryString } from './parseQueryString'

test('reads the values of a query, as far as they can be decoded', () => {
  expect(parseQueryString('?username=a%20b&geocode&a=1=2&q=x+y&q=z+z&broken=50%+off')).toEqual({
    username: 'a b',
    a: '1=2',
    q: 'z z',
    broken: '50% off',
  })
})
