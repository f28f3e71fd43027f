/*
 * Checks that empty parts give no line, and that city and postal code share one, without a comma
 * when the city is missing.
 */
import { expect, test } from 'vitest'
import { getAddressLines } from './getAddressLines'

test.each([
  [
    { country: 'Norway', postalCode: '0150', city: 'Oslo', line1: 'Quay 4', line2: '' },
    3,
    'Oslo, 0150',
  ],
  [{ postalCode: '0150' }, 1, '0150'],
  [null, 0, undefined],
])('%j has %i lines', (address, count, place) => {
  const lines = getAddressLines(address)
  expect(lines).toHaveLength(count)
  expect(lines.at(count > 1 ? 1 : 0)).toBe(place)
})
