/*
 * Fixed blue chevron; its 20-unit box gives a 1.25rem size.
 */
import { createIcon } from './createIcon'

export const ArrowDownIcon = createIcon({
  box: [20, 20],
  paint: '#283897',
  lines: 'M4.5 8 10 13.5 15.5 8',
  dots: [[10, 7]],
})
