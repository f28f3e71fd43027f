/*
 * Draws EyeIcon's lucide node, yet stays a separate component to edit.
 */
import { Eye } from 'lucide'
import { createIcon } from './createIcon'

export const ViewIcon = createIcon({ lines: Eye })
