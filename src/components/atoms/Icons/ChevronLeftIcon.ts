import { createIcon } from './createIcon'

export const ChevronLeftIcon = createIcon({ lines: 'm14.500 6-6 6 6 6', dot: [16.5, 12] })
