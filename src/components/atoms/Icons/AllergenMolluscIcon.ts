/*
 * Draws a shell whose three ribs meet at (12, 19.5).
 */
import { createIcon } from './createIcon'

export const AllergenMolluscIcon = createIcon({
  lines:
    'M12 19.5 3.5 12.3C3.5 7.5 7.3 4 12 4s8.5 3.5 8.5 8.3zM12 19.5 8 5M12 19.5 16 5M12 19.5V4M9 20.5h6',
})
