/*
 * Strokes lucide's CreditCard in the text colour, 1.5rem square by default.
 */
import { CreditCard } from 'lucide'
import { createIcon } from './createIcon'

export const CreditCardIcon = createIcon({ lines: CreditCard })
