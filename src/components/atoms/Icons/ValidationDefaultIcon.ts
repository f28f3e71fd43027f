/*
 * Strokes lucide's Circle; the three validation icons share size and weight.
 */
import { Circle } from 'lucide'
import { createIcon } from './createIcon'

export const ValidationDefaultIcon = createIcon({ lines: Circle })
