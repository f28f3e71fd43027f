/*
 * Strokes an open tick in the text colour, without a dot.
 */
import { createIcon } from './createIcon'

export const CheckIcon = createIcon({ lines: 'm5 12.5 4.5 4.5L19.5 7' })
