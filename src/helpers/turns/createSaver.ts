import { session } from '@/helpers/tokens/session'
import { takeTurn } from './takeTurn'

/**
 * For what changes faster than it can be saved: one save after another, each of the state as it is
 * when its turn comes. Whoever asks while one is under way gets the result of the next.
 */
export const createSaver = <Result>(name: string, save: () => Promise<Result>) => {
  let next: { userId: number; result: Promise<Result> } | undefined
  return () => {
    // One that a former user has asked for never comes.
    if (next?.userId !== session.id) {
      const result = takeTurn(name, () => {
        next = undefined
        return save()
      })
      next = { userId: session.id, result }
    }
    return next.result
  }
}
