import { useSyncExternalStore } from 'react'
import { runningCalls } from './runningCalls'
import type { ApiActionCreator } from './types'

/**
 * The arguments of the calls of a kind that are on their way, whichever page has sent them:
 * `const isSending = useRunning(feedback).length > 0`
 */
export const useRunning = <Args extends object, Data>(creator: ApiActionCreator<Args, Data>) =>
  useSyncExternalStore(runningCalls.subscribe, () => runningCalls.of(creator)) as readonly Args[]
