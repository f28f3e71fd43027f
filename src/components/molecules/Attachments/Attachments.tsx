/*
 * Draws the file field: a picker while there is room, the files, and notices about a full list or
 * a refused file. It holds no list itself. A choice or a removal goes to `useAttaching`, which
 * hands a new list to `attach`, and the result shows once the page passes that list back in
 * `attachments`. The notice about a full list follows from the length alone, while the error is
 * state that can be dismissed.
 */
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import type { AttachedFile } from './AttachedFile'
import { Attachment } from './Attachment'
import styles from './Attachments.module.css'
import { FilePicker } from './FilePicker'
import { formatFileSize } from './formatFileSize'
import { useAttaching } from './useAttaching'

export interface AttachmentsProps {
  attachments: AttachedFile[]
  /** Gets the whole new list after every change. */
  attach?: (attachments: AttachedFile[]) => void
  /**
   * One file if it is left out or zero.
   */
  maxFilesNum?: number
  /** In bytes. */
  maxFileSize?: number
  /**
   * Takes away the picker, the delete buttons and the notice about a full list; the previews and
   * downloads stay.
   */
  readOnly?: boolean
  /**
   * Hides just the delete buttons, so files can still be added.
   */
  closeButtonNotVisible?: boolean
  displaySize?: boolean
}

/** A file field. The page keeps the files, each with a name of its own once it has been read. */
export const Attachments = withModuleLang()(
  ({
    attachments,
    attach,
    maxFilesNum: givenMaximum,
    maxFileSize = 10_485_760,
    readOnly = false,
    closeButtonNotVisible = false,
    displaySize = true,
    label,
    languageCode,
  }: AttachmentsProps & LangProps) => {
    // `||` and not `??`, so that zero becomes 1 as well.
    const maxFilesNum = givenMaximum || 1
    const { error, clearError, add, remove } = useAttaching({
      attachments,
      attach,
      maxFileSize,
      label,
      languageCode,
    })
    // Files that are still being read count too. A page may also pass more files than the maximum,
    // hence `>=`.
    const isFull = attachments.length >= maxFilesNum
    const isRemovable = !readOnly && !closeButtonNotVisible

    return (
      <div className={styles.attachments}>
        {!readOnly && !isFull && <FilePicker text={label('Add attachment')} onChoose={add} />}
        {attachments.length > 0 && (
          <ul className={styles.files}>
            {/* By their place, so that the focus stays here when a file is removed. */}
            {attachments.map((attachment, index) => (
              <Attachment
                key={index}
                {...attachment}
                size={displaySize && formatFileSize(attachment.file.size, languageCode)}
                remove={isRemovable ? () => remove(attachment) : undefined}
                label={label}
              />
            ))}
          </ul>
        )}
        {!readOnly && isFull && (
          <Notification look={NotificationLook.ERROR} inheritStyle={styles.notice}>
            {label('You can attach a maximum of {max files number} files.', {
              replace: { 'max files number': maxFilesNum },
            })}
          </Notification>
        )}
        {error && (
          <Notification
            look={NotificationLook.ERROR}
            inheritStyle={styles.notice}
            dismissable
            onDismiss={clearError}
          >
            {error}
          </Notification>
        )}
      </div>
    )
  },
)
