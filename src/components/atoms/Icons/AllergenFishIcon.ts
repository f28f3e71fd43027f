import { Fish } from 'lucide'
import { createIcon } from './createIcon'

export const AllergenFishIcon = createIcon({ shapes: Fish })
