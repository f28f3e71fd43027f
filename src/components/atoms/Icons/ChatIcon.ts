/*
 * Adds three radius-1 dots to lucide's MessagesSquare; the caller supplies the size.
 */
import { MessagesSquare } from 'lucide'
import { createIcon } from './createIcon'

export const ChatIcon = createIcon({
  isSizeless: true,
  lines: MessagesSquare,
  dots: [
    [6, 7, 1],
    [9, 7, 1],
    [12, 7, 1],
  ],
})
