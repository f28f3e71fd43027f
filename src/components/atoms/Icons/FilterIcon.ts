/*
 * Strokes lucide's Settings2 in the text colour, 1.5rem square by default.
 */
import { Settings2 } from 'lucide'
import { createIcon } from './createIcon'

export const FilterIcon = createIcon({ lines: Settings2 })
