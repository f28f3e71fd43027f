import { Bean } from 'lucide'
import { createIcon } from './createIcon'

export const AllergenSoyBeanIcon = createIcon({ shapes: Bean })
