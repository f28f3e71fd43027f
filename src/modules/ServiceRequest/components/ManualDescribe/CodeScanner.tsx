/*
 * Offers a QR code reader above the form and an alert for codes that can't be used. The parent
 * judges each code: onScan fills in the draft and returns true, or returns false, which opens the
 * alert.
 */
import { ButtonLook } from '@/components/atoms/Button/Button'
import { ButtonSize } from '@/components/atoms/Button/ButtonSize'
import { QrCodeIcon } from '@/components/atoms/Icons/QrCodeIcon'
import { useToggle } from '@/components/hooks/useToggle'
import { Alert } from '@/components/molecules/Alert/Alert'
import { QrCodeReader } from '@/components/organisms/QrCodeReader/QrCodeReader'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import styles from './CodeScanner.module.css'

interface CodeScannerProps extends Pick<LangProps<'ServiceRequest', 'ManualDescribe'>, 'label'> {
  /** False when the code names no place. */
  onScan: (code: string) => boolean
}

/** Fills in the place from the code that hangs there. */
export const CodeScanner = ({ onScan, label }: CodeScannerProps) => {
  // Kept apart from the form's own errors, since a rejected code leaves the draft as it was.
  const error = useToggle()
  return (
    <div className={styles.offer}>
      <span className="bodyMBold">{label('Ref: Do you have a location QR code')}</span>
      <QrCodeReader
        label={label}
        title={label('Ref: Add location with QR Scanner')}
        buttonLabel={label('Ref: Scan QR Code')}
        buttonProps={{ look: ButtonLook.SECONDARY, size: ButtonSize.SMALL, affix: QrCodeIcon }}
        onQrCodeScan={({ response }) => {
          // The order matters: an empty response stops before onScan, so it neither touches the
          // draft nor opens the alert. Only a code that onScan turns down does.
          if (response && !onScan(response)) error.toggleOn()
        }}
      />
      <Alert
        className="popup-warning"
        isOpen={error.state}
        header={label('Ref: Scan error')}
        message={label('Ref: The QR code is not valid')}
        buttons={[label('ok', capitalize)]}
        onDidDismiss={error.toggleOff}
      />
    </div>
  )
}
