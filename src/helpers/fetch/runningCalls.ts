import { session } from '@/helpers/tokens/session'

const running = new Map<object, readonly unknown[]>()
const none: readonly unknown[] = []
const listeners = new Set<() => void>()

const change = (creator: object, calls: readonly unknown[]) => {
  if (calls.length > 0) running.set(creator, calls)
  else running.delete(creator)
  for (const tell of listeners) tell()
}

/** The calls that have yet to end: their arguments, by the creator that made them. */
export const runningCalls = {
  of: (creator: object) => running.get(creator) ?? none,
  areAny: () => running.size > 0,
  subscribe: (listener: () => void) => {
    listeners.add(listener)
    return () => listeners.delete(listener)
  },
  /** Counts a call from now until its outcome is known, or its user has left. */
  follow: async <Result>(creator: object, args: object, call: Promise<Result>) => {
    const { signal } = session
    const end = () =>
      change(
        creator,
        runningCalls.of(creator).filter(other => other !== args),
      )
    change(creator, [...runningCalls.of(creator), args])
    signal.addEventListener('abort', end)
    try {
      return await call
    } finally {
      signal.removeEventListener('abort', end)
      end()
    }
  },
}
