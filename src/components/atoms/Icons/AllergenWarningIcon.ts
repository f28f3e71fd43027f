/*
 * Strokes the same lucide node as WarningIcon, with the same defaults.
 */
import { TriangleExclamationPoint } from 'lucide'
import { createIcon } from './createIcon'

export const AllergenWarningIcon = createIcon({ lines: TriangleExclamationPoint })
