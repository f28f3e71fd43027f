import { useSyncExternalStore } from 'react'

const subscribe = (tell: () => void) => {
  document.addEventListener('visibilitychange', tell)
  return () => document.removeEventListener('visibilitychange', tell)
}

/** False while the phone is locked, or shows something else. */
export const useIsPageVisible = () => useSyncExternalStore(subscribe, () => !document.hidden)
