/*
 * Strokes a door frame on a floor line; the dot is its handle.
 */
import { createIcon } from './createIcon'

export const RoomIcon = createIcon({
  lines: 'M6 20.5V5a1.5 1.5 0 0 1 1.5-1.5h9A1.5 1.5 0 0 1 18 5v15.5M3 20.5h18',
  dots: [[14.5, 12.5]],
})
