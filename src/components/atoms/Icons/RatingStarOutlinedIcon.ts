/*
 * Strokes lucide's Star without a fill, so the background shows through.
 */
import { Star } from 'lucide'
import { createIcon } from './createIcon'

export const RatingStarOutlinedIcon = createIcon({ lines: Star })
