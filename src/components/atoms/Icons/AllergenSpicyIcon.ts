/*
 * One stroked path with three parts: pod, cap edge and stem; no dots.
 */
import { createIcon } from './createIcon'

export const AllergenSpicyIcon = createIcon({
  lines:
    'M15.2 7c3 .2 4.6 2.2 4.3 5-.6 5.2-6.5 9-16 8.5 5.8-1.7 8-4.2 8.4-8.5.3-3 1.2-4.8 3.3-5zM12.8 8c1.5 1.3 3.5 1.5 5.2.2M15.8 7c0-1.7.8-3 2.7-3.8',
})
