import { Milk } from 'lucide'
import { createIcon } from './createIcon'

export const AllergenMilkIcon = createIcon({ shapes: Milk })
