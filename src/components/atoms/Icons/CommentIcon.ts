/*
 * SpeechBubbleIcon's outline, holding two text lines and a plus instead of dots.
 */
import { createIcon } from './createIcon'

export const CommentIcon = createIcon({
  lines:
    'M3 6a2.5 2.5 0 0 1 2.5-2.5h13A2.5 2.5 0 0 1 21 6v9a2.5 2.5 0 0 1-2.5 2.5H10L5.5 21v-3.5A2.5 2.5 0 0 1 3 15zM7 8h10M7 12h3.5M15.5 10.5v4M13.5 12.5h4',
})
