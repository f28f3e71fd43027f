import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const CalendarPreviousIcon = withAccessibleIcon(
  createIcon({ box: [28, 22], weight: 2, lines: 'M20 11H2M10 3l-8 8 8 8', dot: [25, 11] }),
)
