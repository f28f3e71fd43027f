/*
 * LocationIcon's pin with a smaller ring, no dot and a default size.
 */
import { createIcon } from './createIcon'

export const LocationPinIcon = createIcon({
  lines:
    'M12 21.25c4.6-4.1 7-7.8 7-11.25a7 7 0 1 0-14 0c0 3.45 2.4 7.15 7 11.25zM12 7.5a2.5 2.5 0 1 1 0 5 2.5 2.5 0 0 1 0-5z',
})
