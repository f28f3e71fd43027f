/*
 * Strokes lucide's X on a square grid, unlike CloseIcon's 24 by 26.
 */
import { X } from 'lucide'
import { createIcon } from './createIcon'

export const CrossIcon = createIcon({ lines: X })
