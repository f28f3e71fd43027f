/*
 * Mirrored in right-to-left text; the dot trails the shaft, which starts at 7.5.
 */
import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const ArrowRightIcon = withAccessibleIcon(
  createIcon({ isDirectional: true, lines: 'M7.5 12H20M14.5 6.5 20 12l-5.5 5.5', dots: [[4, 12]] }),
)
