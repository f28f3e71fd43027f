/*
 * Strokes a pin with a ring of radius 3.25; ring and dot share the centre 12, 10.
 */
import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const LocationIcon = withAccessibleIcon(
  createIcon({
    isSizeless: true,
    lines:
      'M12 21.25c4.6-4.1 7-7.8 7-11.25a7 7 0 1 0-14 0c0 3.45 2.4 7.15 7 11.25zM12 6.75a3.25 3.25 0 1 1 0 6.5 3.25 3.25 0 0 1 0-6.5z',
    dots: [[12, 10]],
  }),
)
