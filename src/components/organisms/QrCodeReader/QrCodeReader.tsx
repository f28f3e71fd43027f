import { type ReactElement, type ReactNode, useEffect } from 'react'
import { Button, type ButtonProps } from '@/components/atoms/Button/Button'
import { useToggle } from '@/components/hooks/useToggle'
import { Alert } from '@/components/molecules/Alert/Alert'
import { device } from '@/helpers/device/device'
import type { Label } from '@/helpers/languages/types'
import { checkCameraAccess } from './checkCameraAccess'
import { NativeScannerPanel } from './NativeScannerPanel'
import type { ScannerProps } from './ScannerProps'
import { WebScannerModal } from './WebScannerModal'

export interface QrCodeReaderProps
  extends Pick<
    ScannerProps,
    'title' | 'onQrCodeScan' | 'preventCloseAfterScan' | 'timeBetweenScans'
  > {
  label: Label<
    'close' | 'ok' | 'Ref: camera access request title' | 'Ref: camera access request body'
  >
  /** The title, when there is none. */
  buttonLabel?: string
  buttonProps?: ButtonProps
  /** Called by a click that may open the scanner; a true answer keeps it closed. */
  onOpen?: () => unknown
  onDismiss?: () => void
  /** Opens the scanner without a click, and closes it again. */
  isScanOpen?: boolean
  actions?: ReactElement[]
  children?: ReactNode
}

/** A button that reads QR codes and barcodes with the camera. */
export const QrCodeReader = ({
  label,
  buttonLabel,
  buttonProps,
  onOpen,
  onDismiss,
  isScanOpen = false,
  actions = [],
  ...scanner
}: QrCodeReaderProps) => {
  const { state: isOpen, toggleOn: open, toggleOff: close } = useToggle()
  const alert = useToggle()
  const Scanner = device.scanner ? NativeScannerPanel : WebScannerModal

  const handleClick = async () => {
    if (!(await checkCameraAccess())) return alert.toggleOn()
    if (!onOpen?.()) open()
  }

  // A dialog also tells when it was closed from here.
  const handleClose = () => {
    if (!isOpen) return
    onDismiss?.()
    close()
  }

  useEffect(() => {
    if (!isScanOpen) return
    let isWanted = true
    checkCameraAccess().then(isAllowed => {
      if (isAllowed && isWanted) open()
    })
    return () => {
      isWanted = false
      close()
    }
  }, [isScanOpen, open, close])

  return (
    <div>
      <Button {...buttonProps} onClick={handleClick}>
        {buttonLabel ?? scanner.title}
      </Button>
      <Scanner {...scanner} label={label} isOpen={isOpen} onClose={handleClose} actions={actions} />
      <Alert
        className="popup-warning"
        isOpen={alert.state}
        header={label('Ref: camera access request title')}
        message={label('Ref: camera access request body')}
        buttons={[label('ok')]}
        onDidDismiss={alert.toggleOff}
      />
    </div>
  )
}
