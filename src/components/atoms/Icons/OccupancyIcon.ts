/*
 * Strokes lucide's UsersRound in the text colour, 1.5rem square by default.
 */
import { UsersRound } from 'lucide'
import { createIcon } from './createIcon'

export const OccupancyIcon = createIcon({ lines: UsersRound })
