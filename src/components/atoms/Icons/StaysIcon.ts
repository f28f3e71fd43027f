/*
 * Lucide's BedDouble, hidden from assistive technology unless the caller names it.
 */
import { BedDouble } from 'lucide'
import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const StaysIcon = withAccessibleIcon(createIcon({ lines: BedDouble }))
