import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const ChevronUpIcon = withAccessibleIcon(
  createIcon({ isSizeless: true, paint: 'current', lines: 'm6 14.500 6-6 6 6', dot: [12, 16.5] }),
)
