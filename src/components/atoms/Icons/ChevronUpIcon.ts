/*
 * ChevronDownIcon flipped over y 12, but it needs a style rule to paint it.
 */
import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const ChevronUpIcon = withAccessibleIcon(
  createIcon({ isSizeless: true, paint: 'current', lines: 'm6 14 6-6 6 6', dots: [[12, 15.5]] }),
)
