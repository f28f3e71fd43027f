/*
 * Strokes lucide's Building in the text colour, 1.5rem square by default.
 */
import { Building } from 'lucide'
import { createIcon } from './createIcon'

export const BuildingIcon = createIcon({ lines: Building })
