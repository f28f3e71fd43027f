/*
 * Shows one attached file as a list item: a thumbnail, an optional delete button, the name and an
 * optional size. The thumbnail button opens the preview, whose open state lives here and not in
 * the list above. While `data` is empty the thumbnail is a loader and its button is disabled, so
 * the preview can't be opened on an unread file.
 */
import { useId } from 'react'
import { CrossIcon } from '@/components/atoms/Icons/CrossIcon'
import { DocumentIcon } from '@/components/atoms/Icons/DocumentIcon'
import { Loader } from '@/components/atoms/Loader/Loader'
import { useToggle } from '@/components/hooks/useToggle'
import { isImageFile } from '@/helpers/images/isImageFile'
import type { Label } from '@/helpers/languages/types'
import type { AttachedFile } from './AttachedFile'
import styles from './Attachment.module.css'
import { AttachmentPreview } from './AttachmentPreview'

interface AttachmentProps extends AttachedFile {
  /**
   * `false` leaves the line with the size out.
   */
  size: string | false
  /**
   * Without it there is no delete button.
   */
  remove?: () => void
  label: Label<'Delete' | 'Download'>
}

const Thumbnail = ({ file, data }: AttachedFile) => {
  if (!data) return <Loader />
  return isImageFile(file) ? <img src={data} alt={file.name} /> : <DocumentIcon />
}

export const Attachment = ({ file, data, size, remove, label }: AttachmentProps) => {
  // The visible name labels the thumbnail button and describes the delete button, whose own label
  // is the same for every file.
  const nameId = useId()
  const { state: isOpen, toggleOn, toggleOff } = useToggle()
  return (
    <li className={styles.attachment}>
      <button
        type="button"
        aria-labelledby={nameId}
        className={styles.thumbnail}
        disabled={!data}
        onClick={toggleOn}
      >
        <Thumbnail file={file} data={data} />
      </button>
      {remove && (
        <button
          type="button"
          aria-label={label('Delete')}
          aria-describedby={nameId}
          className={styles.remove}
          onClick={remove}
        >
          <CrossIcon />
        </button>
      )}
      <div id={nameId} className="bodySDefault ellipsis">
        {file.name}
      </div>
      {size && <div className="captionDefault">{size}</div>}
      <AttachmentPreview file={file} data={data} isOpen={isOpen} close={toggleOff} label={label} />
    </li>
  )
}
