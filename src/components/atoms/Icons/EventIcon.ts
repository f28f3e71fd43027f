/*
 * Strokes a calendar whose outline stays open at the lower left, leaving room for a round badge
 * with a tick.
 */
import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const EventIcon = withAccessibleIcon(
  createIcon({
    isSizeless: true,
    lines:
      'M3.5 10.5V6.5a2 2 0 0 1 2-2h13a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2h-4.5M3.5 9h17M8 2.5v4M16 2.5v4M7 12.5a4.5 4.5 0 1 1 0 9 4.5 4.5 0 0 1 0-9zM5.2 17.1l1.3 1.3 2.4-2.6',
    dots: [[16, 13.5]],
  }),
)
