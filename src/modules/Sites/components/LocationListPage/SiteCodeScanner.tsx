/*
 * Lets the user add a site by scanning its QR code and shows an alert when that goes wrong. The
 * reader's result goes to onScanSiteCode along with a callback that opens the alert, whose text is
 * the current siteCodeError.
 */
import { ButtonLook } from '@/components/atoms/Button/Button'
import { QrCodeIcon } from '@/components/atoms/Icons/QrCodeIcon'
import { useToggle } from '@/components/hooks/useToggle'
import { Alert } from '@/components/molecules/Alert/Alert'
import { QrCodeReader } from '@/components/organisms/QrCodeReader/QrCodeReader'
import { capitalize } from '@/helpers/languages/capitalize'
import type { SiteCodeDialogProps } from './SiteCodeDialog'

interface SiteCodeScannerProps extends SiteCodeDialogProps {
  /** Opens by itself, where there is nothing else to choose from. */
  isScanOpen: boolean
}

export const SiteCodeScanner = ({
  siteCode: { siteCodeError, onScanSiteCode },
  codeLabel,
  isScanOpen,
}: SiteCodeScannerProps) => {
  // Kept apart from siteCodeError, because the code dialog sets that one too: an error from typing
  // alone must not open this alert. Closing the alert leaves the error itself in place, and the
  // code dialog clears it when it opens.
  const alert = useToggle()
  return (
    <>
      <QrCodeReader
        label={codeLabel}
        title={codeLabel('Ref: Add site with QR Scanner')}
        buttonProps={{
          look: ButtonLook.PRIMARY,
          className: 'd-block',
          affix: QrCodeIcon,
          contentCenterAlign: true,
          fullWidth: true,
        }}
        isScanOpen={isScanOpen}
        onQrCodeScan={result => onScanSiteCode(result, alert.toggleOn)}
      />
      <Alert
        className="popup-warning"
        isOpen={alert.state}
        header={codeLabel('Ref: Scanner error header')}
        message={siteCodeError && codeLabel(siteCodeError)}
        buttons={[codeLabel('ok', capitalize)]}
        onDidDismiss={alert.toggleOff}
      />
    </>
  )
}
