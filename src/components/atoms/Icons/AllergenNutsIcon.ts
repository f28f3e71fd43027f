/*
 * Draws an acorn: the nut, its cap and a short stem.
 */
import { createIcon } from './createIcon'

export const AllergenNutsIcon = createIcon({
  lines:
    'M5.5 10.5c0 5 2.7 8.7 6.5 10.5 3.8-1.8 6.5-5.5 6.5-10.5M4 10.5C4 7 7.5 5 12 5s8 2 8 5.5c-2.7 1-5.3 1-8 0-2.7 1-5.3 1-8 0zM12 5V2.75',
})
