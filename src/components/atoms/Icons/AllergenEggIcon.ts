import { EggFried } from 'lucide'
import { createIcon } from './createIcon'

export const AllergenEggIcon = createIcon({ shapes: EggFried })
