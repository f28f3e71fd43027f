/*
 * Lucide's Truck, whose title or aria-label becomes its accessible name.
 */
import { Truck } from 'lucide'
import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const SuppliersIcon = withAccessibleIcon(createIcon({ lines: Truck }))
