/*
 * Holds the four dialogs of the card, of which at most one is open, since each compares the same
 * `dialog` with its own name. Closing is left to the parent: `onDismiss` has to clear `dialog`, or
 * setting the same name again would change nothing and the dialog would stay shut. Three of them
 * only tell something, while the confirmation leads on to the redeeming.
 */
import { StampsIllustration } from '@/components/atoms/Illustrations/StampsIllustration'
import { Alert } from '@/components/molecules/Alert/Alert'
import { Modal } from '@/components/molecules/Modal/Modal'
import type { LangProps } from '@/helpers/languages/types'

export type StampDialog = 'explanation' | 'invalidCode' | 'congratulations' | 'confirmation'

interface StampDialogsProps extends Pick<LangProps<'Stamps', 'StampCounter'>, 'label'> {
  /** The open one. */
  dialog: StampDialog | undefined
  onDismiss: () => void
  /**
   * Runs from the handler of the redeem button alone. Cancelling just leads to `onDismiss`.
   */
  onRedeem: () => void
}

export const StampDialogs = ({ dialog, onDismiss, onRedeem, label }: StampDialogsProps) => (
  <>
    <Modal
      isOpen={dialog === 'explanation'}
      title={label('Ref: How it works')}
      onDismiss={onDismiss}
    >
      <Modal.ColumnLayout image={<StampsIllustration />}>
        {label('Ref: How it works description')}
      </Modal.ColumnLayout>
    </Modal>
    <Alert
      isOpen={dialog === 'invalidCode'}
      header={label('Ref: Invalid QR Code')}
      message={label("Ref: The QR Code isn't recognized")}
      buttons={[label('Ref: Close')]}
      onDidDismiss={onDismiss}
    />
    <Alert
      isOpen={dialog === 'congratulations'}
      header={label('Ref: Congratulations modal title')}
      message={label('Ref: Congratulations modal description')}
      buttons={[label('Ref: Close')]}
      onDidDismiss={onDismiss}
    />
    <Alert
      isOpen={dialog === 'confirmation'}
      header={label('Ref: Zarn')}
      message={label('Ref: Confirm redeem description')}
      buttons={[label('Ref: Cancel'), { text: label('Ref: Redeem button'), handler: onRedeem }]}
      onDidDismiss={onDismiss}
    />
  </>
)
