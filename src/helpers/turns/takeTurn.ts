const lastTurns = new Map<string, Promise<unknown>>()

/** Does something as soon as all that was begun under the same name has ended, in any window. */
export const takeTurn = <Result>(name: string, task: () => Promise<Result>): Promise<Result> => {
  // Only pages of a secure address know of each other.
  if (navigator.locks) return navigator.locks.request(name, task)
  const turn = Promise.resolve(lastTurns.get(name)).then(task, task)
  lastTurns.set(name, turn)
  return turn
}
