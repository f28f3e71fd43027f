import { CalendarCheck } from 'lucide'
import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const EventIcon = withAccessibleIcon(createIcon({ shapes: CalendarCheck, isSizeless: true }))
