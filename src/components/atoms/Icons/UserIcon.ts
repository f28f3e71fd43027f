/*
 * Adds a dot low on lucide's UserRound; the place where it stands gives the size.
 */
import { UserRound } from 'lucide'
import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const UserIcon = withAccessibleIcon(
  createIcon({ isSizeless: true, lines: UserRound, dots: [[12, 18.5]] }),
)
