/*
 * Strokes a closed house outline; the 1.75-radius dot sits where a door would.
 */
import { createIcon } from './createIcon'

export const HomeIcon = createIcon({
  lines: 'M4 10.3 12 3.5l8 6.8V18.5a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2z',
  dots: [[12, 14.5, 1.75]],
})
