/*
 * Checks both sides of the edge: 62em of 16 px are 992 px, the first width that is no longer
 * small.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { isSmallScreen } from './isSmallScreen'

test.each([
  [991, true],
  [992, false],
])('a window of %i px is small: %s', async (width, isSmall) => {
  await page.viewport(width, 600)
  expect(isSmallScreen()).toBe(isSmall)
})
