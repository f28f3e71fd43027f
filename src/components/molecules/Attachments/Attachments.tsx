import { useEffect, useRef, useState } from 'react'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { UploadIcon } from '@/components/atoms/Icons/UploadIcon'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import type { AttachedFile } from './AttachedFile'
import { Attachment } from './Attachment'
import styles from './Attachments.module.css'
import { formatFileSize } from './formatFileSize'
import { readAttachment } from './readAttachment'

export interface AttachmentsProps {
  attachments: AttachedFile[]
  /** Gets the whole new list after every change. */
  attach?: (attachments: AttachedFile[]) => void
  maxFilesNum?: number
  /** In bytes. */
  maxFileSize?: number
  readOnly?: boolean
  closeButtonNotVisible?: boolean
  displaySize?: boolean
}

/** A file field. The page keeps the files; their names tell them apart. */
export const Attachments = withModuleLang()(
  ({
    attachments,
    attach,
    maxFilesNum,
    maxFileSize = 10_485_760,
    readOnly = false,
    closeButtonNotVisible = false,
    displaySize = true,
    label,
    languageCode,
  }: AttachmentsProps & LangProps) => {
    const input = useRef<HTMLInputElement>(null)
    const [error, setError] = useState<string>()
    const maximum = maxFilesNum || 1
    const isFull = attachments.length >= maximum

    // Reading a file takes its time: it joins the list as that is by then.
    const latest = useRef({ attachments, attach })
    useEffect(() => {
      latest.current = { attachments, attach }
    })

    const change = (list: AttachedFile[]) => {
      latest.current.attachments = list
      latest.current.attach?.(list)
    }

    const add = async (file: File) => {
      if (file.size > maxFileSize) {
        const size = formatFileSize(maxFileSize, languageCode)
        const replace = { 'max file size': size }
        setError(label('File size cannot exceed {max file size}', { replace }))
        return
      }
      setError(undefined)
      const attachment = await readAttachment(file).catch(() => null)
      if (!attachment) {
        setError(label('Something went wrong'))
        return
      }
      const list = latest.current.attachments
      const isRefused = list.length >= maximum || list.some(other => other.file.name === file.name)
      change(isRefused ? list : [...list, attachment])
    }

    const remove = ({ file: { name } }: AttachedFile) => {
      setError(undefined)
      change(attachments.filter(({ file }) => file.name !== name))
    }

    return (
      <div className={styles.attachments}>
        {!readOnly && !isFull && (
          <div className="fileUploaderWrapper">
            <input
              ref={input}
              type="file"
              hidden
              onChange={({ currentTarget }) => {
                const [file] = currentTarget.files ?? []
                if (file) add(file)
                // Choosing the same file again has to count as a change.
                currentTarget.value = ''
              }}
            />
            <Button
              look={ButtonLook.TERTIARY}
              suffix={UploadIcon}
              inheritStyle={styles.add}
              onClick={() => input.current?.click()}
            >
              {label('Add attachment')}
            </Button>
          </div>
        )}
        {attachments.length > 0 && (
          <ul className={styles.files}>
            {/* By their place, so that the focus stays here when a file is removed. */}
            {attachments.map((attachment, index) => (
              <Attachment
                key={index}
                {...attachment}
                size={displaySize && formatFileSize(attachment.file.size, languageCode)}
                remove={readOnly || closeButtonNotVisible ? undefined : () => remove(attachment)}
                label={label}
              />
            ))}
          </ul>
        )}
        {!readOnly && isFull && (
          <Notification look={NotificationLook.ERROR} inheritStyle={styles.notice}>
            {label('You can attach a maximum of {max files number} files.', {
              replace: { 'max files number': maximum },
            })}
          </Notification>
        )}
        {error && (
          <Notification
            look={NotificationLook.ERROR}
            inheritStyle={styles.notice}
            dismissable
            onDismiss={() => setError(undefined)}
          >
            {error}
          </Notification>
        )}
      </div>
    )
  },
)
