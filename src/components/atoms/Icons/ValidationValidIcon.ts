/*
 * Strokes lucide's CircleCheck with ValidationDefaultIcon's defaults, so swapping keeps the size.
 */
import { CircleCheck } from 'lucide'
import { createIcon } from './createIcon'

export const ValidationValidIcon = createIcon({ lines: CircleCheck })
