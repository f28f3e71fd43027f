/*
 * Loads files that already belong to a request or a message and shows them read-only. Loading
 * starts again when the names of the files change, not whenever the array is a new one. Before the
 * first result the list is empty and has the loading style; after that, the earlier files stay
 * until the next ones are there.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import type { AttachedFile } from '@/components/molecules/Attachments/AttachedFile'
import { Attachments } from '@/components/molecules/Attachments/Attachments'
import { getAttachments } from '../../helpers/getAttachments'
import type { AttachmentRef, AttachmentUpload } from '../../types/Attachment'
import styles from './StoredAttachments.module.css'

interface StoredAttachmentsProps {
  files: (AttachmentRef | AttachmentUpload)[]
}

/** Files that were sent with a request or a message, to look at. */
export const StoredAttachments = ({ files }: StoredAttachmentsProps) => {
  const [attachments, setAttachments] = useState<AttachedFile[]>()
  // A reference counts by its id and an upload by its file name: the id 'a1' and the file 'b.jpg'
  // give 'a1,b.jpg'.
  const names = files.map(file => ('id' in file ? file.id : file.fileName)).join()
  // An effect event sees the latest files without making them a dependency of the effect. It
  // ignores its argument, which is there so that the effect makes use of names.
  const load = useEffectEvent((_: string) => getAttachments(files))

  // A list that is read anew names the same files.
  useEffect(() => {
    // Drops an answer that comes after unmounting or after the names have changed, so that a slow
    // earlier load cannot replace a later one.
    let isWanted = true
    load(names).then(loaded => isWanted && setAttachments(loaded))
    return () => {
      isWanted = false
    }
  }, [names])

  return (
    <div className={attachments ? undefined : styles.loading}>
      <Attachments
        attachments={attachments ?? []}
        readOnly
        closeButtonNotVisible
        displaySize={false}
      />
    </div>
  )
}
