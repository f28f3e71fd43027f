import { forThisUser } from '@/helpers/tokens/forThisUser'
import { session } from '@/helpers/tokens/session'
import { runAlone } from './runAlone'

/**
 * Does something as soon as all that was begun under the same name has ended, in any window. When
 * the user leaves, their turn is over, and those who still wait for one get none.
 */
export const takeTurn = <Result>(name: string, task: () => Promise<Result>) => {
  const { id, signal } = session
  return forThisUser(
    new Promise<Result>((resolve, reject) => {
      runAlone(name, async () => {
        if (id !== session.id) return
        await new Promise<void>(end => {
          signal.addEventListener('abort', () => end())
          task().then(resolve, reject).then(end)
        })
      })
    }),
  )
}
