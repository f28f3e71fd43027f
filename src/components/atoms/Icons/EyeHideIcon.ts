/*
 * Strokes lucide's EyeOff with EyeIcon's defaults, so swapping them keeps the size.
 */
import { EyeOff } from 'lucide'
import { createIcon } from './createIcon'

export const EyeHideIcon = createIcon({ lines: EyeOff })
