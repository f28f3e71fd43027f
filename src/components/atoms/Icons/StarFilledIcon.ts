import { Star } from 'lucide'
import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const StarFilledIcon = withAccessibleIcon(createIcon({ lines: Star, solid: Star }))
