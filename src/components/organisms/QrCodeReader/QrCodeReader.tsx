import { type ReactElement, type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import { Button, type ButtonProps } from '@/components/atoms/Button/Button'
import { useToggle } from '@/components/hooks/useToggle'
import { Alert } from '@/components/molecules/Alert/Alert'
import { device } from '@/helpers/device/device'
import { capitalize } from '@/helpers/languages/capitalize'
import type { Label } from '@/helpers/languages/types'
import { checkCameraAccess } from './checkCameraAccess'
import { NativeScannerPanel } from './NativeScannerPanel'
import type { QrScanResult } from './QrScanResult'
import type { ScannerProps } from './ScannerProps'
import { WebScannerModal } from './WebScannerModal'

/** "user" says that another button was clicked for it: a refused camera is explained then, too. */
export type ScanOpening = boolean | 'user'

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
  /** Opens the scanner without a click on its button, and closes it again. */
  isScanOpen?: ScanOpening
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
  onQrCodeScan,
  ...scanner
}: QrCodeReaderProps) => {
  const [openedBy, setOpenedBy] = useState<'user' | 'caller'>()
  const isOpen = openedBy !== undefined
  const alert = useToggle()
  const Scanner = device.scanner ? NativeScannerPanel : WebScannerModal

  const handleClick = async () => {
    if (!(await checkCameraAccess())) return alert.toggleOn()
    if (!onOpen?.()) setOpenedBy('user')
  }

  // A dialog also tells when it was closed from here.
  const handleClose = () => {
    if (!isOpen) return
    onDismiss?.()
    setOpenedBy(undefined)
  }

  const handleScan = (result: QrScanResult) => {
    // Without a camera, or where the browser refuses it only now, the scanner goes at once.
    if (result.error && openedBy === 'user') alert.toggleOn()
    onQrCodeScan(result)
  }

  const open = useEffectEvent((isAllowed: boolean) => {
    const opener = isScanOpen === 'user' ? 'user' : 'caller'
    if (isAllowed) return setOpenedBy(opener)
    if (opener === 'caller') return
    alert.toggleOn()
    onDismiss?.()
  })
  useEffect(() => {
    if (!isScanOpen) return
    let isWanted = true
    checkCameraAccess().then(isAllowed => {
      if (isWanted) open(isAllowed)
    })
    return () => {
      isWanted = false
      setOpenedBy(undefined)
    }
  }, [isScanOpen])

  return (
    <div>
      <Button {...buttonProps} onClick={handleClick}>
        {buttonLabel ?? scanner.title}
      </Button>
      <Scanner
        {...scanner}
        label={label}
        isOpen={isOpen}
        onClose={handleClose}
        onQrCodeScan={handleScan}
        actions={actions}
      />
      <Alert
        className="popup-warning"
        isOpen={alert.state && !isOpen}
        header={label('Ref: camera access request title')}
        message={label('Ref: camera access request body')}
        buttons={[label('ok', capitalize)]}
        onDidDismiss={alert.toggleOff}
      />
    </div>
  )
}
