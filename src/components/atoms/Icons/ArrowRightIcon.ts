import { ArrowRight } from 'lucide'
import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const ArrowRightIcon = withAccessibleIcon(createIcon({ shapes: ArrowRight }))
