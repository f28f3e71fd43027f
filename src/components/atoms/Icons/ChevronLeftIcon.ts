/*
 * Mirrored in right-to-left text, so it keeps pointing towards the line's start.
 */
import { createIcon } from './createIcon'

export const ChevronLeftIcon = createIcon({
  isDirectional: true,
  lines: 'm14 6-6 6 6 6',
  dots: [[15.5, 12]],
})
