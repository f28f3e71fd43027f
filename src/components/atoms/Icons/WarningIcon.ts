/*
 * Same drawing as AllergenWarningIcon, built separately, so edits here leave that alone.
 */
import { TriangleExclamationPoint } from 'lucide'
import { createIcon } from './createIcon'

export const WarningIcon = createIcon({ lines: TriangleExclamationPoint })
