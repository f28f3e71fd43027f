import { Nut } from 'lucide'
import { createIcon } from './createIcon'

export const AllergenNutsIcon = createIcon({ shapes: Nut })
