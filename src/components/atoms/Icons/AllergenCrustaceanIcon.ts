/*
 * Draws a crab with claws, legs and two eyes. Left and right mirror each other about x = 12, so
 * change both together.
 */
import { createIcon } from './createIcon'

export const AllergenCrustaceanIcon = createIcon({
  lines:
    'M6 14.5c0-2.5 2.7-4 6-4s6 1.5 6 4-2.7 4.5-6 4.5-6-2-6-4.5zM6.7 12 4 9.5M17.3 12 20 9.5M6 15.5l-3 .5M18 15.5l3 .5M7.3 17.8l-2.3 2M16.7 17.8l2.3 2M4 9.5C2 8 2 5 4.5 3.5V6L7 5c.3 2.5-1 4.2-3 4.5zM20 9.5c2-1.5 2-4.5-.5-6V6L17 5c-.3 2.5 1 4.2 3 4.5z',
  dots: [
    [10.2, 13.5, 0.9],
    [13.8, 13.5, 0.9],
  ],
})
