import { TriangleExclamationPoint } from 'lucide'
import { createIcon } from './createIcon'

export const AllergenWarningIcon = createIcon({ shapes: TriangleExclamationPoint })
