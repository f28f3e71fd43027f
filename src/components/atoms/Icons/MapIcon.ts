/*
 * Strokes a folded sheet; the creases at x 9 and 15 meet its corners.
 */
import { createIcon } from './createIcon'

export const MapIcon = createIcon({
  lines: 'M3.5 6.5 9 4l6 2.5L20.5 4v13.5L15 20l-6-2.5L3.5 20zM9 4v13.5M15 6.5V20',
})
