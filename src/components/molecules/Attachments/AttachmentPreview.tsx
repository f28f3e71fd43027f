/*
 * Shows an attached file in a modal, with its name as the title and a download button below. An
 * image is drawn from its data URL and a click on it closes the modal; another kind of file gets a
 * large document icon. The open state belongs to the caller, so both ways of closing go through
 * `close`.
 */
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { DocumentIcon } from '@/components/atoms/Icons/DocumentIcon'
import { DownloadIcon } from '@/components/atoms/Icons/DownloadIcon'
import { Modal } from '@/components/molecules/Modal/Modal'
import { shareBase64File } from '@/helpers/device/shareBase64File'
import { isImageFile } from '@/helpers/images/isImageFile'
import type { Label } from '@/helpers/languages/types'
import type { AttachedFile } from './AttachedFile'
import styles from './AttachmentPreview.module.css'

interface AttachmentPreviewProps extends AttachedFile {
  isOpen: boolean
  close: () => void
  label: Label<'Download'>
}

/**
 * The data URL itself goes to `shareBase64File`, so `data` has to be filled by then. A file with
 * an empty name is handed over as "file".
 */
export const AttachmentPreview = ({ file, data, isOpen, close, label }: AttachmentPreviewProps) => (
  <Modal
    isOpen={isOpen}
    title={<span className={styles.name}>{file.name}</span>}
    onDismiss={close}
    footer={
      <Button
        look={ButtonLook.SECONDARY}
        affix={DownloadIcon}
        fullWidth
        contentCenterAlign
        onClick={() => shareBase64File(data, file.name || 'file')}
      >
        {label('Download')}
      </Button>
    }
  >
    {isImageFile(file) ? (
      <button type="button" className={styles.picture} onClick={close}>
        <img src={data} alt={file.name} />
      </button>
    ) : (
      <div className={styles.document}>
        <DocumentIcon width={100} height={135} />
      </div>
    )}
  </Modal>
)
