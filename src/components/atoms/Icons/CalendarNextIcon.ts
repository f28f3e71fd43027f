/*
 * Arrow with a tail dot; weight 2 makes that dot's radius 2 × 0.85 = 1.7.
 */
import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const CalendarNextIcon = withAccessibleIcon(
  createIcon({
    isDirectional: true,
    box: [28, 22],
    weight: 2,
    lines: 'M8 11h18M18.5 3.5 26 11l-7.5 7.5',
    dots: [[3, 11]],
  }),
)
