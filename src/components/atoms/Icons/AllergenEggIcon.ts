/*
 * Draws an egg with a round yolk centred on (12, 14).
 */
import { createIcon } from './createIcon'

export const AllergenEggIcon = createIcon({
  lines:
    'M12 3c3.5 0 7 5.3 7 10.5a7 7 0 0 1-14 0C5 8.3 8.5 3 12 3zM12 11.25a2.75 2.75 0 1 1 0 5.5 2.75 2.75 0 0 1 0-5.5z',
})
