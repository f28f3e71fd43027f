import { UserRound } from 'lucide'
import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const UserIcon = withAccessibleIcon(createIcon({ shapes: UserRound, isSizeless: true }))
