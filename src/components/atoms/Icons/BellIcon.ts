/*
 * Strokes the bell body and fills a clapper dot below; a style rule must paint both.
 */
import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const BellIcon = withAccessibleIcon(
  createIcon({
    paint: 'current',
    lines:
      'M12 3a6 6 0 0 1 6 6c0 3.5 1 5.3 2.3 6.7a.8.8 0 0 1-.6 1.3H4.3a.8.8 0 0 1-.6-1.3C5 14.3 6 12.5 6 9a6 6 0 0 1 6-6z',
    dots: [[12, 20.25, 1.5]],
  }),
)
