/*
 * Strokes lucide's Coffee node data at the default weight of 1.5.
 */
import { Coffee } from 'lucide'
import { createIcon } from './createIcon'

export const CoffeeIcon = createIcon({ lines: Coffee })
