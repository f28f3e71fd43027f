/*
 * Strokes lucide's Trash with the default weight, box and text colour.
 */
import { Trash } from 'lucide'
import { createIcon } from './createIcon'

export const TrashCanIcon = createIcon({ lines: Trash })
