/*
 * Strokes lucide's Wrench node data on the default 24 by 24 grid.
 */
import { Wrench } from 'lucide'
import { createIcon } from './createIcon'

export const ToolIcon = createIcon({ lines: Wrench })
