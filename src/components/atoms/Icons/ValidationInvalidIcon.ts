/*
 * Strokes lucide's CircleX with ValidationDefaultIcon's defaults, so swapping keeps the size.
 */
import { CircleX } from 'lucide'
import { createIcon } from './createIcon'

export const ValidationInvalidIcon = createIcon({ lines: CircleX })
