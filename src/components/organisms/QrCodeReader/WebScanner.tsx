/*
 * Shows the camera's picture while it is open and hands on the codes found in it. useScan starts
 * scanVideo on the video element and passes back codes or an error. A single code or an error
 * becomes the outcome, which is reported at once and closes the scanner after a short delay.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Loader } from '@/components/atoms/Loader/Loader'
import type { QrScanResult } from './QrScanResult'
import type { ScannerProps } from './ScannerProps'
import { scanVideo } from './scanVideo'
import { useScan } from './useScan'
import { Viewfinder } from './Viewfinder'
import styles from './WebScanner.module.css'

/** Long enough to see that the code has been read. */
const closeDelay = 500

type WebScannerProps = Pick<
  ScannerProps,
  'isOpen' | 'onClose' | 'onQrCodeScan' | 'preventCloseAfterScan' | 'timeBetweenScans'
>

export const WebScanner = ({
  isOpen,
  onClose,
  onQrCodeScan,
  preventCloseAfterScan,
  timeBetweenScans,
}: WebScannerProps) => {
  const video = useRef<HTMLVideoElement>(null)
  const [isPlaying, setIsPlaying] = useState(false)
  const [outcome, setOutcome] = useState<QrScanResult>()
  const finish = (result: QrScanResult) => {
    setOutcome(result)
    onQrCodeScan(result)
  }

  useScan(isOpen, {
    scan: async (onCode, signal) => {
      if (video.current) await scanVideo(video.current, onCode, signal)
    },
    timeBetweenScans,
    onCode: (response, stop) => {
      // No outcome is set here, so neither the sign of success nor the delayed close follows.
      if (preventCloseAfterScan) return onQrCodeScan({ response })
      // Comes before the report, so no second code gets through during the delay.
      stop()
      finish({ response })
    },
    onError: error => finish({ error }),
  })

  // Calls the onClose of the latest render, even if it has changed during the delay.
  const close = useEffectEvent(onClose)
  useEffect(() => {
    if (!outcome) return
    const timer = setTimeout(() => close(), closeDelay)
    return () => clearTimeout(timer)
  }, [outcome])

  return (
    <div className={styles.scanner}>
      {!isPlaying && <Loader />}
      <video ref={video} autoPlay muted playsInline onPlaying={() => setIsPlaying(true)} />
      <Viewfinder isDone={Boolean(outcome?.response)} />
    </div>
  )
}
