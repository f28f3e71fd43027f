import { Flame } from 'lucide'
import { createIcon } from './createIcon'

export const AllergenSpicyIcon = createIcon({ shapes: Flame })
