import { Modal } from '@/components/molecules/Modal/Modal'
import styles from './QrCodeReader.module.css'
import type { ScannerProps } from './ScannerProps'
import { WebScanner } from './WebScanner'

/** Reads codes in a dialog of the page. */
export const WebScannerModal = ({ title, actions, children, ...scanner }: ScannerProps) => (
  <Modal
    title={title}
    isOpen={scanner.isOpen}
    onDismiss={scanner.onClose}
    footer={actions.length > 0 && <div className={styles.actionsContainerBrowser}>{actions}</div>}
  >
    <div className={styles.containerScanner}>
      <WebScanner {...scanner} />
      {children}
    </div>
  </Modal>
)
