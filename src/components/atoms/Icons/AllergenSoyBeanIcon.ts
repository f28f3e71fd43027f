/*
 * Strokes a pod along the diagonal, with three larger 1.7-radius dots inside.
 */
import { createIcon } from './createIcon'

export const AllergenSoyBeanIcon = createIcon({
  lines: 'M4 20C2.5 11.5 11.5 2.5 20 4c1.5 8.5-7.5 17.5-16 16zM20 4l1.5-1.5',
  dots: [
    [8, 16, 1.7],
    [12, 12, 1.7],
    [16, 8, 1.7],
  ],
})
