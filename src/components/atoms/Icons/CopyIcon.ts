/*
 * Strokes lucide's Copy; it has no wrapper, so no img role by default.
 */
import { Copy } from 'lucide'
import { createIcon } from './createIcon'

export const CopyIcon = createIcon({ lines: Copy })
