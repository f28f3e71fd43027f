/*
 * ChevronLeftIcon with each x turned into 24 − x, dot included.
 */
import { createIcon } from './createIcon'

export const ChevronRightIcon = createIcon({
  isDirectional: true,
  lines: 'm10 6 6 6-6 6',
  dots: [[8.5, 12]],
})
