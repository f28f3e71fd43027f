import { withTimeLimit } from '@/helpers/timers/withTimeLimit'

const secondsToWait = 2

let isSilent = false

/**
 * Gives what the browser's storage answers, or nothing when it fails or takes too long. One that
 * has kept a call waiting for nothing keeps no other one waiting, until it answers again.
 */
export const askStorage = async <Value>(ask: () => Promise<Value>) => {
  let hasAnswered = false
  // Where the browser has no such store, the library throws instead of returning a promise.
  const answer = Promise.resolve()
    .then(ask)
    .finally(() => {
      hasAnswered = true
      isSilent = false
    })
  const value = await withTimeLimit(isSilent ? 0 : secondsToWait, answer)
  isSilent = !hasAnswered
  return value
}
