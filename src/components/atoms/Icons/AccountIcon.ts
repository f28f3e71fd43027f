import { CircleUserRound } from 'lucide'
import { createIcon } from './createIcon'

export const AccountIcon = createIcon({ shapes: CircleUserRound })
