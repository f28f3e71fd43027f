/*
 * Strokes a bubble with its tail at the lower left; three dots, 4 units apart, suggest text.
 */
import { createIcon } from './createIcon'

export const SpeechBubbleIcon = createIcon({
  lines:
    'M3 6a2.5 2.5 0 0 1 2.5-2.5h13A2.5 2.5 0 0 1 21 6v9a2.5 2.5 0 0 1-2.5 2.5H10L5.5 21v-3.5A2.5 2.5 0 0 1 3 15z',
  dots: [
    [8, 10.5],
    [12, 10.5],
    [16, 10.5],
  ],
})
