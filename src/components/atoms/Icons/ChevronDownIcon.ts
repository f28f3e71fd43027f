/*
 * Sizeless chevron whose dot sits above the notch; not mirrored, being symmetrical.
 */
import { createIcon } from './createIcon'

export const ChevronDownIcon = createIcon({
  isSizeless: true,
  lines: 'm6 10 6 6 6-6',
  dots: [[12, 8.5]],
})
