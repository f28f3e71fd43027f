/*
 * Strokes lucide's Upload with DownloadIcon's defaults, so the two match in size.
 */
import { Upload } from 'lucide'
import { createIcon } from './createIcon'

export const UploadIcon = createIcon({ lines: Upload })
