import { Bell } from 'lucide'
import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const BellIcon = withAccessibleIcon(createIcon({ shapes: Bell, paint: 'current' }))
