/*
 * Draws a cow's head, mirrored about x = 12: the nostrils at 9.8 and 14.2 are equally far from it.
 */
import { createIcon } from './createIcon'

export const AllergenBeefIcon = createIcon({
  lines:
    'M8 6.5C5.5 6.5 4 5.2 3.8 3M16 6.5c2.5 0 4-1.3 4.2-3.5M8 6.5h8v7.7H8zM8 9.5c-1.7 1.4-3.8 1.3-5-.3M16 9.5c1.7 1.4 3.8 1.3 5-.3M8.6 14.2h6.8a3.15 3.15 0 0 1 0 6.3H8.6a3.15 3.15 0 0 1 0-6.3z',
  dots: [
    [9.8, 17.35, 1],
    [14.2, 17.35, 1],
  ],
})
