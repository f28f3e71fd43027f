/*
 * Wraps RatingStarFilledIcon to add a name and role; the drawing is shared.
 */
import { RatingStarFilledIcon } from './RatingStarFilledIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const StarFilledIcon = withAccessibleIcon(RatingStarFilledIcon)
