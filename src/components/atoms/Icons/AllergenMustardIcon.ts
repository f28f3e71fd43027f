import { Amphora } from 'lucide'
import { createIcon } from './createIcon'

export const AllergenMustardIcon = createIcon({ shapes: Amphora })
