import { useEffect, useRef, useState } from 'react'
import type { LangProps } from '@/helpers/languages/types'
import type { AttachedFile } from './AttachedFile'
import { addAttachment } from './addAttachment'
import { formatFileSize } from './formatFileSize'
import { readFile } from './readFile'

interface AttachingOptions extends LangProps {
  attachments: AttachedFile[]
  attach?: (attachments: AttachedFile[]) => void
  maxFilesNum: number
  maxFileSize: number
}

/** Adds files to the page's list and takes them off it; `error` says why the last one was refused. */
export const useAttaching = ({
  attachments,
  attach,
  maxFilesNum,
  maxFileSize,
  label,
  languageCode,
}: AttachingOptions) => {
  const [error, setError] = useState<string>()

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
      const replace = { 'max file size': formatFileSize(maxFileSize, languageCode) }
      setError(label('File size cannot exceed {max file size}', { replace }))
      return
    }
    setError(undefined)
    const data = await readFile(file).catch(() => null)
    if (data === null) {
      setError(label('Something went wrong'))
      return
    }
    const list = latest.current.attachments
    change(list.length < maxFilesNum ? addAttachment(list, file, data) : list)
  }

  const remove = (name: string) => {
    setError(undefined)
    change(latest.current.attachments.filter(({ file }) => file.name !== name))
  }

  return { error, clearError: () => setError(undefined), add, remove }
}
