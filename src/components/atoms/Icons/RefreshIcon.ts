/*
 * Strokes lucide's RefreshCw; not directional, so right-to-left text leaves it unmirrored.
 */
import { RefreshCw } from 'lucide'
import { createIcon } from './createIcon'

export const RefreshIcon = createIcon({ lines: RefreshCw })
