/*
 * Lucide's Store, exposed as an image once title or aria-label is given.
 */
import { Store } from 'lucide'
import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const StoreIcon = withAccessibleIcon(createIcon({ lines: Store }))
