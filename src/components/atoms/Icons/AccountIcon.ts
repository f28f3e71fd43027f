/*
 * Makes the account icon from Lucide's round user picture.
 */
import { CircleUserRound } from 'lucide'
import { createIcon } from './createIcon'

export const AccountIcon = createIcon({ lines: CircleUserRound })
