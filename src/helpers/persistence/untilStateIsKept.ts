import { withTimeLimit } from '@/helpers/timers/withTimeLimit'
import { forThisUser } from '@/helpers/tokens/forThisUser'
import { askForReport } from './askForReport'
import { ownState } from './ownState'

const secondsToWait = 8

let isSilent = false

const askDevice = async () => {
  await ownState.untilKnown()
  const report = askForReport().finally(() => {
    isSilent = false
  })
  const isKept = await withTimeLimit(isSilent ? 0 : secondsToWait, report)
  isSilent = isKept === undefined
  return isKept !== false
}

/**
 * For what the next visit must know whatever happens to this one: ends when the device has kept all
 * that it was given before. False where it has no room for that, which `tellNoRoom` says; one that is
 * only slow, or keeps nothing, holds nobody up for long. Whoever has left meanwhile waits for ever.
 */
export const untilStateIsKept = () => forThisUser(askDevice())
