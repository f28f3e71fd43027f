/*
 * Strokes lucide's Eye; ViewIcon draws the same node as a separate component.
 */
import { Eye } from 'lucide'
import { createIcon } from './createIcon'

export const EyeIcon = createIcon({ lines: Eye })
