/*
 * Strokes lucide's FileText node data on the default 24 by 24 grid.
 */
import { FileText } from 'lucide'
import { createIcon } from './createIcon'

export const DocumentIcon = createIcon({ lines: FileText })
