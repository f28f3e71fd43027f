/*
 * Strokes a head with ears and snout; two 0.9-radius dots make the eyes.
 */
import { createIcon } from './createIcon'

export const AllergenPorkIcon = createIcon({
  lines:
    'M12 5a8 8 0 1 1 0 16 8 8 0 0 1 0-16zM6.5 7.2 5 3.5l5 1.7M17.5 7.2 19 3.5l-5 1.7M9.3 14.8c0-1.5 1.2-2.5 2.7-2.5s2.7 1 2.7 2.5-1.2 2.5-2.7 2.5-2.7-1-2.7-2.5z',
  dots: [
    [8.6, 10.6, 0.9],
    [15.4, 10.6, 0.9],
  ],
})
