/*
 * Draws a shaker with two dots in its domed lid and a diamond below.
 */
import { createIcon } from './createIcon'

export const AllergenGlutamateIcon = createIcon({
  lines:
    'M7.5 9h9l1.3 10.35A1.5 1.5 0 0 1 16.3 21H7.7a1.5 1.5 0 0 1-1.5-1.65zM7.5 9a4.5 6 0 0 1 9 0M12 12.3l2.2 2.7-2.2 2.7L9.8 15z',
  dots: [
    [10.7, 6.6, 0.8],
    [13.3, 6.6, 0.8],
  ],
})
