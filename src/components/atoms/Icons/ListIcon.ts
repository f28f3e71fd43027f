/*
 * Each bullet dot shares its line's y: 6, 12 and 18.
 */
import { createIcon } from './createIcon'

export const ListIcon = createIcon({
  lines: 'M9 6h11.5M9 12h11.5M9 18h11.5',
  dots: [
    [4.5, 6],
    [4.5, 12],
    [4.5, 18],
  ],
})
