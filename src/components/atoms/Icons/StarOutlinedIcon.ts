/*
 * Wraps RatingStarOutlinedIcon to add a name and role; the drawing is shared.
 */
import { RatingStarOutlinedIcon } from './RatingStarOutlinedIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const StarOutlinedIcon = withAccessibleIcon(RatingStarOutlinedIcon)
