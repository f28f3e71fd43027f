/*
 * LocationIcon's pin outline, crossed by a diagonal stroke instead of a ring.
 */
import { createIcon } from './createIcon'

export const LocationOffIcon = createIcon({
  lines: 'M12 21.25c4.6-4.1 7-7.8 7-11.25a7 7 0 1 0-14 0c0 3.45 2.4 7.15 7 11.25zM3.5 3.5l17 17',
})
