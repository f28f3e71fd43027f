import { useSyncExternalStore } from 'react'

const watchSize = (onChange: () => void) => {
  window.addEventListener('resize', onChange)
  return () => window.removeEventListener('resize', onChange)
}

/** What `read` finds out about the window, anew whenever that changes its size. */
export const useWindowValue = <Value>(read: () => Value) => useSyncExternalStore(watchSize, read)
