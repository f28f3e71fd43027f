import { forThisUser } from '@/helpers/tokens/forThisUser'
import { waitSeconds } from './waitSeconds'
import { withTimeLimit } from './withTimeLimit'

export interface Search<Answer> {
  /** Asks the back end once; nothing when it doesn't say. */
  ask: () => Promise<Answer | undefined>
  /** Whether an answer ends the search. */
  isFinal: (answer: Answer) => boolean
  attempts?: number
}

const secondsToWait = 10

/**
 * Asks until an answer is final: ten times, a second apart, and for ten seconds also on a line that
 * hangs. Gives the last one that is known.
 */
export const askUntil = async <Answer>({ ask, isFinal, attempts = 10 }: Search<Answer>) => {
  const end = Date.now() + secondsToWait * 1000
  let answer: Answer | undefined
  for (let attempt = 1; attempt <= attempts && Date.now() < end; attempt += 1) {
    if (attempt > 1) await forThisUser(waitSeconds(1))
    const secondsLeft = (end - Date.now()) / 1000
    answer = (await forThisUser(withTimeLimit(secondsLeft, ask()))) ?? answer
    if (answer && isFinal(answer)) break
  }
  return answer
}
