/*
 * Fixed blue calendar page; six dots of radius 1 stand for days, in two rows of three.
 */
import { createIcon } from './createIcon'

export const CalendarIcon = createIcon({
  box: [18, 21],
  paint: '#283897',
  lines:
    'M3 3.5h12a2 2 0 0 1 2 2V18a2 2 0 0 1-2 2H3a2 2 0 0 1-2-2V5.5a2 2 0 0 1 2-2zM1 8.5h16M5.5 1v4M12.5 1v4',
  dots: [
    [5, 12, 1],
    [9, 12, 1],
    [13, 12, 1],
    [5, 16, 1],
    [9, 16, 1],
    [13, 16, 1],
  ],
})
