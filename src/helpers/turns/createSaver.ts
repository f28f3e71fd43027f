import { takeTurn } from './takeTurn'

/**
 * For what changes faster than it can be saved: one save after another, each of the state as it is
 * when its turn comes. Whoever asks while one is under way gets the result of the next.
 */
export const createSaver = <Result>(name: string, save: () => Promise<Result>) => {
  let next: Promise<Result> | undefined
  return () => {
    next ??= takeTurn(name, () => {
      next = undefined
      return save()
    })
    return next
  }
}
