/*
 * Strokes and fills one Star, so its outer edge matches RatingStarOutlinedIcon.
 */
import { Star } from 'lucide'
import { createIcon } from './createIcon'

export const RatingStarFilledIcon = createIcon({ lines: Star, solid: Star })
