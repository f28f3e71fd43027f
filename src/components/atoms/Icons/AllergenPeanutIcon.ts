import { Bean } from 'lucide'
import { createIcon } from './createIcon'

export const AllergenPeanutIcon = createIcon({ shapes: Bean })
