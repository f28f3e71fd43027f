/*
 * Shows a dialog with a viewfinder and buttons while `isOpen` is true, and hands the phone's
 * scanner to `useScan`. Codes and errors both reach the caller through `onQrCodeScan`; the caller
 * owns `isOpen` and is asked to change it through `onClose`.
 */
import { createPortal } from 'react-dom'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Divider } from '@/components/atoms/Divider/Divider'
import { useModalDialog } from '@/components/hooks/useModalDialog'
import { NativeQrScanner } from './NativeQrScanner'
import styles from './QrCodeReader.module.css'
import type { ScannerProps } from './ScannerProps'
import { useScan } from './useScan'
import { Viewfinder } from './Viewfinder'

/** Frames the picture of a phone's camera, which shows where the page was. */
export const NativeScannerPanel = ({
  label,
  title,
  isOpen,
  onClose,
  onQrCodeScan,
  preventCloseAfterScan,
  timeBetweenScans,
  actions,
  children,
}: ScannerProps) => {
  const dialog = useModalDialog(isOpen, false)
  useScan(isOpen, {
    scan: NativeQrScanner.scan,
    timeBetweenScans,
    // The scan is stopped and the panel closed before the caller hears of the code. With
    // `preventCloseAfterScan` neither happens, and more codes may follow.
    onCode: (response, stop) => {
      if (!preventCloseAfterScan) {
        stop()
        onClose()
      }
      onQrCodeScan({ response })
    },
    // An error closes the panel even with `preventCloseAfterScan`.
    onError: error => {
      onQrCodeScan({ error })
      onClose()
    },
  })

  // The dialog element stays in the page while closed, so that its ref has something to open; only
  // the content comes and goes.
  return createPortal(
    <dialog ref={dialog} aria-label={title} className={styles.nativeScanner} onClose={onClose}>
      {isOpen && (
        <>
          <Viewfinder />
          <div className={styles.bottomWrapper}>
            {children}
            {actions.length > 0 && <Divider className={styles.divider} />}
            <div className={styles.actionsContainerNative}>
              {actions}
              <Button look={ButtonLook.SECONDARY} className={styles.closeBtn} onClick={onClose}>
                {label('close')}
              </Button>
            </div>
          </div>
        </>
      )}
    </dialog>,
    // The page is hidden, and all that is in it.
    document.getElementById('portalBarCode') ?? document.body,
  )
}
