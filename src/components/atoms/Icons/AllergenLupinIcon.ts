import { Flower2 } from 'lucide'
import { createIcon } from './createIcon'

export const AllergenLupinIcon = createIcon({ shapes: Flower2 })
