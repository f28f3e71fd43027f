/*
 * Offers two ways to share a link: a mail with the title as subject and the link as body, or a
 * copy on the clipboard. Whether it is open is up to the caller, who is told through `onDismiss`.
 * Copying ends with a toast and closes the dialog; choosing mail leaves it open.
 */
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { CopyIcon } from '@/components/atoms/Icons/CopyIcon'
import { EmailIcon } from '@/components/atoms/Icons/EmailIcon'
import { ErrorFilledIcon } from '@/components/atoms/Icons/ErrorFilledIcon'
import { InformationFilledIcon } from '@/components/atoms/Icons/InformationFilledIcon'
import { Modal } from '@/components/molecules/Modal/Modal'
import { showToast } from '@/components/molecules/Toast/showToast'
import { capitalize } from '@/helpers/languages/capitalize'
import type { Label } from '@/helpers/languages/types'
import { getMailLink } from '@/helpers/links/getMailLink'
import { openExternalUrl } from '@/helpers/links/openExternalUrl'
import styles from './ShareModal.module.css'

/**
 * Keys are matched letter by letter, and some have a space after the colon while others have none.
 */
type ShareKey =
  | 'Ref:Share'
  | 'Ref:Send by Email'
  | 'Ref:Copy the link'
  | 'Ref: Link is copied'
  | "Ref: can't copy url"

export interface ShareModalProps {
  title: string
  url: string
  isOpen: boolean
  onDismiss: () => void
  label: Label<ShareKey>
}

export const ShareModal = ({ title, url, isOpen, onDismiss, label }: ShareModalProps) => {
  const copy = async () => {
    try {
      // Rejects when the browser refuses access. Where there is no clipboard at all, the call
      // throws, and the same catch handles it.
      await navigator.clipboard.writeText(url)
      showToast('info', label('Ref: Link is copied', capitalize), InformationFilledIcon)
    } catch {
      showToast('error', label("Ref: can't copy url", capitalize), ErrorFilledIcon)
    }
    // Placed after the try block, so the dialog closes on success and on failure alike.
    onDismiss()
  }

  return (
    <Modal
      id="share_modal"
      title={label('Ref:Share', capitalize)}
      isOpen={isOpen}
      onDismiss={onDismiss}
    >
      <Modal.ColumnLayout>
        <div className={styles.ways}>
          <Button
            affix={EmailIcon}
            contentCenterAlign
            inheritStyle={styles.mail}
            onClick={() => openExternalUrl(getMailLink('', { body: url, subject: title }))}
          >
            {label('Ref:Send by Email')}
          </Button>
          <Button look={ButtonLook.TERTIARY} affix={CopyIcon} contentCenterAlign onClick={copy}>
            {label('Ref:Copy the link')}
          </Button>
        </div>
      </Modal.ColumnLayout>
    </Modal>
  )
}
