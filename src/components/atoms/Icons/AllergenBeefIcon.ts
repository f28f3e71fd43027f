import { Beef } from 'lucide'
import { createIcon } from './createIcon'

export const AllergenBeefIcon = createIcon({ shapes: Beef })
