/*
 * Strokes lucide's Download; not directional, so right-to-left text leaves it unmirrored.
 */
import { Download } from 'lucide'
import { createIcon } from './createIcon'

export const DownloadIcon = createIcon({ lines: Download })
