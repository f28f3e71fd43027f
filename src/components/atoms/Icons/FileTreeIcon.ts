/*
 * Strokes lucide's FolderTree; not directional, so right-to-left text leaves it unmirrored.
 */
import { FolderTree } from 'lucide'
import { createIcon } from './createIcon'

export const FileTreeIcon = createIcon({ lines: FolderTree })
