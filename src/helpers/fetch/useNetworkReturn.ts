import { useEffect, useEffectEvent } from 'react'

/** For what has failed, or waits: another try as soon as there is a network again. */
export const useNetworkReturn = (isAwaited: boolean, onReturn: () => void) => {
  const tell = useEffectEvent(onReturn)
  useEffect(() => {
    if (!isAwaited) return
    const listener = () => tell()
    window.addEventListener('online', listener)
    return () => window.removeEventListener('online', listener)
  }, [isAwaited])
}
