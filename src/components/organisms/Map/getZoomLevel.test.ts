/*
 * Pins the zoom to whole levels, rounded down: doubling the miles from 4 to 8 costs one.
 */
import { expect, test } from 'vitest'
import { getZoomLevel } from './getZoomLevel'

test.each([
  [51.5136, 390, 4, 12],
  [51.5136, 390, 8, 11],
  [0, 1024, 4, 14],
  [51.5, 1920, 20, 12],
])('at latitude %d, %i pixels show %i miles at zoom %i', (lat, totalPxWidth, milesToShow, zoom) => {
  expect(getZoomLevel({ lat, totalPxWidth, milesToShow })).toBe(zoom)
})
