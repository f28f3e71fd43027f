/*
 * Draws a stem with two leaves, topped by one dot and three pairs mirrored about x = 12.
 */
import { createIcon } from './createIcon'

export const AllergenLupinIcon = createIcon({
  lines: 'M12 21.5V6.5M12 21.5c-.5-2.7-2.8-4.2-6.5-4M12 21.5c.5-2.7 2.8-4.2 6.5-4',
  dots: [
    [12, 3.25, 1.5],
    [9.4, 6, 1.5],
    [14.6, 6, 1.5],
    [8.6, 9.8, 1.6],
    [15.4, 9.8, 1.6],
    [8, 13.8, 1.7],
    [16, 13.8, 1.7],
  ],
})
