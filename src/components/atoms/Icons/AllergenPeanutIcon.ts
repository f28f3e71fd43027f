/*
 * Draws a peanut shell with two round halves in one outline, and two dots in each.
 */
import { createIcon } from './createIcon'

export const AllergenPeanutIcon = createIcon({
  lines:
    'M10.62 7.92A2.2 2.2 0 0 0 8.48 9.9A5.5 5.5 0 1 0 14.1 15.52A2.2 2.2 0 0 0 16.08 13.38A5 5 0 1 0 10.62 7.92z',
  dots: [
    [17, 7.2, 0.9],
    [14, 9.8, 0.9],
    [10.2, 13.8, 0.9],
    [7, 17, 0.9],
  ],
})
