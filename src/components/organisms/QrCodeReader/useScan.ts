import { useEffect, useEffectEvent } from 'react'

export const permissionDenied = 'Permission denied'

/** Reads codes until the signal is aborted, and rejects when it can't. */
export type Scan = (onCode: (text: string) => void, signal: AbortSignal) => Promise<void>

interface ScanOptions {
  scan: Scan
  timeBetweenScans?: number
  /** `stop` leaves the camera at once. */
  onCode: (text: string, stop: () => void) => void
  onError: (message: string) => void
}

const describe = (error: unknown) => {
  if (!(error instanceof Error)) return String(error)
  return error.name === 'NotAllowedError' ? permissionDenied : error.message
}

/** Uses the camera for as long as the scanner is open. */
export const useScan = (isOpen: boolean, options: ScanOptions) => {
  const getOptions = useEffectEvent(() => options)

  useEffect(() => {
    if (!isOpen) return
    const controller = new AbortController()
    const { signal } = controller
    const stop = () => controller.abort()
    let lastScan = 0
    /** When each code that was taken was in view last. */
    const views = new Map<string, number>()

    const handleCode = (text: string) => {
      const { timeBetweenScans = 0, onCode } = getOptions()
      const now = Date.now()
      const isRecent = (time = 0) => timeBetweenScans > 0 && now - time <= timeBetweenScans
      const isStillInView = isRecent(views.get(text))
      if (isStillInView) views.set(text, now)
      if (isStillInView || isRecent(lastScan) || signal.aborted) return
      lastScan = now
      views.set(text, now)
      onCode(text, stop)
    }

    getOptions()
      .scan(handleCode, signal)
      .catch(error => {
        if (signal.aborted) return
        stop()
        getOptions().onError(describe(error))
      })
    return stop
  }, [isOpen])
}
