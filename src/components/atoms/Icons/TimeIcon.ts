/*
 * Strokes lucide's Clock in the text colour, 1.5rem square by default.
 */
import { Clock } from 'lucide'
import { createIcon } from './createIcon'

export const TimeIcon = createIcon({ lines: Clock })
