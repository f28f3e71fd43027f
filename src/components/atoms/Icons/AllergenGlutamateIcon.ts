import { FlaskConical } from 'lucide'
import { createIcon } from './createIcon'

export const AllergenGlutamateIcon = createIcon({ shapes: FlaskConical })
