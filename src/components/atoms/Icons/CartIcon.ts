/*
 * Strokes basket and handle; two dots of default radius 1.275 are the wheels.
 */
import { createIcon } from './createIcon'

export const CartIcon = createIcon({
  lines:
    'M2.5 3.5h2.2a1.5 1.5 0 0 1 1.47 1.2L8.3 15a1.5 1.5 0 0 0 1.47 1.2h8.2a1.5 1.5 0 0 0 1.46-1.15L21 7.5H6.75',
  dots: [
    [9.5, 20],
    [18, 20],
  ],
})
