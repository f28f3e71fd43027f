import { Ham } from 'lucide'
import { createIcon } from './createIcon'

export const AllergenPorkIcon = createIcon({ shapes: Ham })
