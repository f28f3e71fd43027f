import { forThisUser } from '@/helpers/tokens/forThisUser'
import { session } from '@/helpers/tokens/session'

const lastTurns = new Map<string, Promise<unknown>>()

const ask = (name: string, turn: () => Promise<unknown>) => {
  // Only pages of a secure address know of each other.
  if (navigator.locks) {
    let hasBegun = false
    const begin = () => {
      hasBegun = true
      return turn()
    }
    // WebKit turns away who waits when it keeps the page for the way back.
    navigator.locks.request(name, begin).catch(({ name: reason }) => {
      if (reason === 'AbortError' && !hasBegun) ask(name, turn)
    })
    return
  }
  const last = Promise.resolve(lastTurns.get(name)).then(turn)
  lastTurns.set(name, last)
}

/**
 * Does something as soon as all that was begun under the same name has ended, in any window. When
 * the user leaves, their turn is over, and those who still wait for one get none.
 */
export const takeTurn = <Result>(name: string, task: () => Promise<Result>) => {
  const { id, signal } = session
  return forThisUser(
    new Promise<Result>((resolve, reject) => {
      ask(name, async () => {
        if (id !== session.id) return
        await new Promise<void>(end => {
          signal.addEventListener('abort', () => end())
          task().then(resolve, reject).then(end)
        })
      })
    }),
  )
}
