/*
 * Lucide's Share2, whose aria-label wins over title as its accessible name.
 */
import { Share2 } from 'lucide'
import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const ShareIcon = withAccessibleIcon(createIcon({ lines: Share2 }))
