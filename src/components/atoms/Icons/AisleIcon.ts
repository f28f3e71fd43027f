/*
 * Draws a rounded square in three columns, with a dot in the middle one.
 */
import { createIcon } from './createIcon'

export const AisleIcon = createIcon({
  lines:
    'M5 3.5h14A1.5 1.5 0 0 1 20.5 5v14a1.5 1.5 0 0 1-1.5 1.5H5A1.5 1.5 0 0 1 3.5 19V5A1.5 1.5 0 0 1 5 3.5zM9 3.5v17M15 3.5v17M3.5 12H9M15 12h5.5',
  dots: [[12, 16.5]],
})
