import { createIcon } from './createIcon'

export const ChevronRightIcon = createIcon({ lines: 'm9.500 6 6 6-6 6', dot: [7.5, 12] })
