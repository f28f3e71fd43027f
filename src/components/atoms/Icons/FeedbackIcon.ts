/*
 * Strokes a speech bubble left open at the lower right, where the pencil sits; the caller gives
 * the size.
 */
import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const FeedbackIcon = withAccessibleIcon(
  createIcon({
    isSizeless: true,
    lines:
      'M21 9V6a2.5 2.5 0 0 0-2.5-2.5h-13A2.5 2.5 0 0 0 3 6v9a2.5 2.5 0 0 0 2.5 2.5V21l4.5-3.5h1M7 8h10M7 12h5M19.7 12.7a1.55 1.55 0 0 1 2.2 2.2l-5.6 5.6-3 .8.8-3z',
  }),
)
