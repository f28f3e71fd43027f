import { createIcon } from './createIcon'

export const ArrowDownIcon = createIcon({
  box: [20, 20],
  paint: '#283897',
  lines: 'M4.500 7.500 10 13l5.500-5.500',
  dot: [10, 5],
})
