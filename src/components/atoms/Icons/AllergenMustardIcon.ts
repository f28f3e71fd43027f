/*
 * Draws a bottle; the dot at y = 14.5 is midway between the label's lines.
 */
import { createIcon } from './createIcon'

export const AllergenMustardIcon = createIcon({
  lines:
    'M12 2.5 13.3 7h-2.6zM8 10.5A3.5 3.5 0 0 1 11.5 7h1a3.5 3.5 0 0 1 3.5 3.5V19a2 2 0 0 1-2 2h-4a2 2 0 0 1-2-2zM8 11.5h8M8 17.5h8',
  dots: [[12, 14.5]],
})
