/*
 * Strokes lucide's Drumstick node data on the default 24 by 24 grid.
 */
import { Drumstick } from 'lucide'
import { createIcon } from './createIcon'

export const AllergenPoultryIcon = createIcon({ lines: Drumstick })
