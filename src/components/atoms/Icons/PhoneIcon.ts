import { PhoneCall } from 'lucide'
import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const PhoneIcon = withAccessibleIcon(
  createIcon({ shapes: PhoneCall, box: [32, 32], isSizeless: true, weight: 2 }),
)
