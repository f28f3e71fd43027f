import { Shell } from 'lucide'
import { createIcon } from './createIcon'

export const AllergenMolluscIcon = createIcon({ shapes: Shell })
