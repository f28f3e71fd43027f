import { createIcon } from './createIcon'

export const ChevronDownIcon = createIcon({
  isSizeless: true,
  lines: 'm6 9.500 6 6 6-6',
  dot: [12, 7.5],
})
