import { createIcon } from './createIcon'

export const PlusSignIcon = createIcon({ box: [15, 14], lines: 'M7.500 1v12M1.500 7h12' })
