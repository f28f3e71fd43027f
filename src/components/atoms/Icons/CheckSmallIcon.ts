/*
 * Tick on a tight 13 by 10 grid, with a heavier stroke.
 */
import { createIcon } from './createIcon'

export const CheckSmallIcon = createIcon({ box: [13, 10], weight: 2, lines: 'M1.5 5 5 8.5l6.5-7' })
