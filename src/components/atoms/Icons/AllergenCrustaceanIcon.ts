import { Shrimp } from 'lucide'
import { createIcon } from './createIcon'

export const AllergenCrustaceanIcon = createIcon({ shapes: Shrimp })
