/*
 * Lucide's Newspaper, hidden from assistive technology unless title or aria-label names it.
 */
import { Newspaper } from 'lucide'
import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const ContentIcon = withAccessibleIcon(createIcon({ lines: Newspaper }))
