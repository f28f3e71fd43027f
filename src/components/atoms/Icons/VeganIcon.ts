/*
 * Strokes lucide's Leaf node data on the default 24 by 24 grid.
 */
import { Leaf } from 'lucide'
import { createIcon } from './createIcon'

export const VeganIcon = createIcon({ lines: Leaf })
