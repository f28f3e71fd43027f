import type { ReactElement, ReactNode } from 'react'
import type { Label } from '@/helpers/languages/types'
import type { QrScanResult } from './QrScanResult'

/** What the scanners of phones and browsers have in common. */
export interface ScannerProps {
  label: Label<'close'>
  title?: string
  isOpen: boolean
  onClose: () => void
  onQrCodeScan: (result: QrScanResult) => void
  /** Goes on after a code, until the user closes the scanner. */
  preventCloseAfterScan?: boolean
  /** In milliseconds; a code that comes earlier is ignored, and one that stays in view for good. */
  timeBetweenScans?: number
  /** Shown below the camera's picture. */
  actions: ReactElement[]
  children?: ReactNode
}
