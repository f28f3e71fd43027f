/*
 * Strokes lucide's Layers with the default weight, box and text colour.
 */
import { Layers } from 'lucide'
import { createIcon } from './createIcon'

export const FloorIcon = createIcon({ lines: Layers })
