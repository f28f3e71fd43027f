/*
 * Lucide's BuildingComplex, whose title or aria-label becomes its accessible name.
 */
import { BuildingComplex } from 'lucide'
import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const FacilitiesIcon = withAccessibleIcon(createIcon({ lines: BuildingComplex }))
