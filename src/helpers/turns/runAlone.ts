const lastTurns = new Map<string, Promise<void>>()

/** Keeps other windows out for as long as a turn takes. */
const lockOut = (name: string, turn: () => Promise<void>): Promise<void> => {
  // Only pages of a secure address know of each other.
  if (!navigator.locks) return turn()
  let begun: Promise<void> | undefined
  const begin = () => {
    begun = turn()
    return begun
  }
  return navigator.locks.request(name, begin).catch(({ name: reason }) => {
    if (begun) return begun
    // WebKit turns away who waits when it keeps the page for the way back, and says so on return.
    return reason === 'AbortError' ? lockOut(name, turn) : turn()
  })
}

/** Does something when nothing else of the same name is under way, in any window. */
export const runAlone = (name: string, turn: () => Promise<void>) => {
  const run = () => lockOut(name, turn)
  // The order holds, and so does a turn that has begun, when WebKit takes the lock away.
  lastTurns.set(name, Promise.resolve(lastTurns.get(name)).then(run, run))
}
