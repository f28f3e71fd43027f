/*
 * Strokes lucide's Pencil in the text colour at weight 1.5.
 */
import { Pencil } from 'lucide'
import { createIcon } from './createIcon'

export const EditIcon = createIcon({ lines: Pencil })
