/*
 * Draws a fish whose tail starts where the body ends, at (16.5, 12).
 */
import { createIcon } from './createIcon'

export const AllergenFishIcon = createIcon({
  lines:
    'M16.5 12c-2-3.7-4.7-5.5-7.7-5.5C6 6.5 3.8 8.5 2.5 12c1.3 3.5 3.5 5.5 6.3 5.5 3 0 5.7-1.8 7.7-5.5zm0 0 5-4.5v9z',
  dots: [[7.2, 11]],
})
