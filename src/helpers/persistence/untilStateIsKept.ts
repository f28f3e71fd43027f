import { withTimeLimit } from '@/helpers/timers/withTimeLimit'
import { forThisUser } from '@/helpers/tokens/forThisUser'
import { askForReport } from './askForReport'

const secondsToWait = 2

/**
 * For what the next visit must know whatever happens to this one: ends when the device has kept all
 * that it was given before. One that keeps nothing holds nobody up for long, and whoever has left
 * meanwhile waits for ever.
 */
export const untilStateIsKept = () => forThisUser(withTimeLimit(secondsToWait, askForReport()))
