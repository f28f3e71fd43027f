import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const CalendarNextIcon = withAccessibleIcon(
  createIcon({ box: [28, 22], weight: 2, lines: 'M8 11h18M18 3l8 8-8 8', dot: [3, 11] }),
)
