/*
 * Shows one full-width button for the card: either the scanner's, which hands its result to
 * `onScan`, or a plain one that calls `onClick`. `isScan` decides which of the two handlers can be
 * reached, while `text` and `isBusy` serve both.
 */
import { Button } from '@/components/atoms/Button/Button'
import { QrCodeIcon } from '@/components/atoms/Icons/QrCodeIcon'
import {
  QrCodeReader,
  type QrCodeReaderProps,
} from '@/components/organisms/QrCodeReader/QrCodeReader'

interface StampActionProps extends Pick<QrCodeReaderProps, 'label'> {
  /** It opens the scanner. */
  isScan: boolean
  isBusy: boolean
  text: string
  onScan: QrCodeReaderProps['onQrCodeScan']
  onClick: () => void
}

/** The one thing that can be done with the card as it is. */
export const StampAction = ({ isScan, isBusy, text, onScan, onClick, label }: StampActionProps) =>
  isScan ? (
    <QrCodeReader
      label={label}
      title={text}
      buttonProps={{
        loading: isBusy,
        affix: QrCodeIcon,
        contentCenterAlign: true,
        fullWidth: true,
      }}
      onQrCodeScan={onScan}
    />
  ) : (
    <Button fullWidth loading={isBusy} onClick={onClick}>
      {text}
    </Button>
  )
