/*
 * Turns choices and removals into new lists for the page, and reads the files in between. `add`
 * appends an entry with empty data; when the page passes the list back, the effect starts or
 * rejoins the reading of each unread file. The result then goes through `take`, which fills the
 * entry in, or `refuse`, which drops it and sets the error.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import type { LangProps } from '@/helpers/languages/types'
import type { AttachedFile } from './AttachedFile'
import { formatFileSize } from './formatFileSize'
import { readFile } from './readFile'
import { takeReadFile } from './takeReadFile'

interface AttachingOptions extends LangProps {
  attachments: AttachedFile[]
  attach?: (attachments: AttachedFile[]) => void
  maxFileSize: number
}

/** Adds files to the page's list and takes them off it; `error` says why the last one was refused. */
export const useAttaching = ({
  attachments,
  attach,
  maxFileSize,
  label,
  languageCode,
}: AttachingOptions) => {
  const [error, setError] = useState<string>()

  const add = (file: File) => {
    if (file.size > maxFileSize) {
      const replace = { 'max file size': formatFileSize(maxFileSize, languageCode) }
      setError(label('File size cannot exceed {max file size}', { replace }))
      return
    }
    setError(undefined)
    attach?.([...attachments, { file, data: '' }])
  }

  // Compares the entries themselves and not the names, which two unread files can share.
  const remove = (removed: AttachedFile) => {
    setError(undefined)
    attach?.(attachments.filter(attachment => attachment !== removed))
  }

  // An effect event sees the list of the latest render, so a slow reading doesn't bring back an
  // older one.
  const take = useEffectEvent((file: File, data: string) =>
    attach?.(takeReadFile(attachments, file, data)),
  )
  const refuse = useEffectEvent((file: File) => {
    setError(label('Something went wrong'))
    attach?.(attachments.filter(attachment => attachment.file !== file))
  })
  useEffect(() => {
    // Each new list ends the previous effect, whose callbacks then do nothing. The next effect
    // gets the same promise from `readFile`, so a reading goes on across changes.
    let isCurrent = true
    for (const { file, data } of attachments) {
      // Skips what is read already, and entries that merely describe a file and have no content to
      // read.
      if (data || !(file instanceof File)) continue
      readFile(file).then(
        content => isCurrent && take(file, content),
        () => isCurrent && refuse(file),
      )
    }
    return () => {
      isCurrent = false
    }
  }, [attachments])

  return { error, clearError: () => setError(undefined), add, remove }
}
