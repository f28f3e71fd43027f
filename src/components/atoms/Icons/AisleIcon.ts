import { createIcon } from './createIcon'

export const AisleIcon = createIcon({
  lines:
    'M5 3.500h14a1.500 1.500 0 0 1 1.500 1.500v14a1.500 1.500 0 0 1-1.500 1.500H5A1.500 1.500 0 0 1 3.500 19V5A1.500 1.500 0 0 1 5 3.500M9 3.500v17M15 3.500v17',
  dot: [12, 12],
})
