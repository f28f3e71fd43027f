/*
 * Shares PlusSignIcon's box and horizontal bar, so swapping them shifts nothing.
 */
import { createIcon } from './createIcon'

export const MinusSignIcon = createIcon({ box: [15, 14], weight: 2, lines: 'M1.5 7h12' })
