/*
 * Strokes lucide's Watch node data on the default 24 by 24 grid.
 */
import { Watch } from 'lucide'
import { createIcon } from './createIcon'

export const FitbitIcon = createIcon({ lines: Watch })
