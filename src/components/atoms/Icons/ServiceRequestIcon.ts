/*
 * Lucide's ConciergeBell, which gets the img role when a name is passed.
 */
import { ConciergeBell } from 'lucide'
import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const ServiceRequestIcon = withAccessibleIcon(createIcon({ lines: ConciergeBell }))
