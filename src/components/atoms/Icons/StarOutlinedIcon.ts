import { Star } from 'lucide'
import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const StarOutlinedIcon = withAccessibleIcon(createIcon({ lines: Star }))
