import { createIcon } from './createIcon'

export const CheckSmallIcon = createIcon({ box: [13, 10], lines: 'M1.500 5 5 8.500l6.500-7' })
