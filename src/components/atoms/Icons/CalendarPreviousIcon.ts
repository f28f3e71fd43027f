/*
 * Mirror image of CalendarNextIcon: each x becomes 28 − x, so the dot moves from 3 to 25.
 */
import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const CalendarPreviousIcon = withAccessibleIcon(
  createIcon({
    isDirectional: true,
    box: [28, 22],
    weight: 2,
    lines: 'M20 11H2M9.5 3.5 2 11l7.5 7.5',
    dots: [[25, 11]],
  }),
)
