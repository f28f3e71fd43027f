/*
 * Strokes lucide's Globe node data on the default 24 by 24 grid.
 */
import { Globe } from 'lucide'
import { createIcon } from './createIcon'

export const NetworkIcon = createIcon({ lines: Globe })
