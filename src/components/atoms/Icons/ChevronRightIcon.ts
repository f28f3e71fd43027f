import { createIcon } from './createIcon'

export const ChevronRightIcon = createIcon({ lines: 'm10 6 6 6-6 6', dots: [[8.5, 12]] })
