/*
 * Strokes lucide's IdCard in the text colour, 1.5rem square by default.
 */
import { IdCard } from 'lucide'
import { createIcon } from './createIcon'

export const UserIdentificationIcon = createIcon({ lines: IdCard })
