import { useEffect, useEffectEvent, useRef } from 'react'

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
  const lastScan = useRef(0)
  const start = useEffectEvent((controller: AbortController) => {
    lastScan.current = 0
    return options.scan(text => handleCode(text, controller), controller.signal)
  })
  const handleCode = useEffectEvent((text: string, controller: AbortController) => {
    const { timeBetweenScans, onCode } = options
    const now = Date.now()
    const isEarly = timeBetweenScans && now - lastScan.current <= timeBetweenScans
    if (isEarly || controller.signal.aborted) return
    lastScan.current = now
    onCode(text, () => controller.abort())
  })
  const handleError = useEffectEvent((error: unknown) => options.onError(describe(error)))

  useEffect(() => {
    if (!isOpen) return
    const controller = new AbortController()
    start(controller).catch(error => {
      if (controller.signal.aborted) return
      controller.abort()
      handleError(error)
    })
    return () => controller.abort()
  }, [isOpen])
}
