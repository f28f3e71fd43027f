/*
 * The strokes cross at 12, 13, the centre of the 24 by 26 box.
 */
import { createIcon } from './createIcon'

export const CloseIcon = createIcon({ box: [24, 26], lines: 'm6 7 12 12M18 7 6 19' })
