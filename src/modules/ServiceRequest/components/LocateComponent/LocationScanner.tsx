/*
 * Offers a button that opens the QR code reader and an alert for a scan that failed. Both are
 * steered by qrInfo from the parent: a scan in progress puts the button in its loading state, and
 * an error opens the alert.
 */
import { ButtonLook } from '@/components/atoms/Button/Button'
import { ButtonSize } from '@/components/atoms/Button/ButtonSize'
import { QrCodeIcon } from '@/components/atoms/Icons/QrCodeIcon'
import { Alert } from '@/components/molecules/Alert/Alert'
import { QrCodeReader } from '@/components/organisms/QrCodeReader/QrCodeReader'
import { getFailureText } from '@/helpers/errors/getFailureText'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import type { QrInfo } from '../../types/QrInfo'

export interface LocationScannerProps {
  /**
   * When scanError is set, isUnchecked picks the text: the general failure text if true, otherwise
   * the one about the code itself.
   */
  qrInfo: QrInfo
  onOpen: () => void
  /**
   * Gets only a non-empty response; a reading without content is passed over.
   */
  onScan: (content: string) => void
  /**
   * The alert has no open state of its own here, so the parent has to clear scanError in this
   * callback.
   */
  onErrorRead: () => void
}

/** Reads the code that hangs at a place. */
export const LocationScanner = ({
  qrInfo,
  onOpen,
  onScan,
  onErrorRead,
  label,
}: LocationScannerProps & Pick<LangProps<'ServiceRequest', 'Locate'>, 'label'>) => (
  <>
    <QrCodeReader
      label={label}
      title={label('Ref: Scan QR Code')}
      buttonProps={{
        look: ButtonLook.TERTIARY,
        size: ButtonSize.SMALL,
        affix: QrCodeIcon,
        contentCenterAlign: true,
        loading: qrInfo.scanProcessing,
      }}
      onOpen={onOpen}
      onQrCodeScan={({ response }) => response && onScan(response)}
    />
    <Alert
      className="popup-warning"
      isOpen={qrInfo.scanError}
      header={label('Ref: Scanner error header')}
      message={label(qrInfo.isUnchecked ? getFailureText() : 'Ref: Error body')}
      buttons={[label('ok', capitalize)]}
      onDidDismiss={onErrorRead}
    />
  </>
)
