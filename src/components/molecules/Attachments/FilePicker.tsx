/*
 * Opens the browser's file dialog from a button of the app and passes on the chosen file. The
 * input is hidden and takes one file at a time, so the button clicks it through the ref.
 */
import { useRef } from 'react'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { UploadIcon } from '@/components/atoms/Icons/UploadIcon'
import styles from './FilePicker.module.css'

interface FilePickerProps {
  text: string
  onChoose: (file: File) => void
}

export const FilePicker = ({ text, onChoose }: FilePickerProps) => {
  const input = useRef<HTMLInputElement>(null)
  return (
    <div className="fileUploaderWrapper">
      <input
        ref={input}
        type="file"
        hidden
        onChange={({ currentTarget }) => {
          // `files` can be null or empty; then `file` is undefined and `onChoose` isn't called.
          const [file] = currentTarget.files ?? []
          if (file) onChoose(file)
          // Choosing the same file again has to count as a change.
          currentTarget.value = ''
        }}
      />
      <Button
        look={ButtonLook.TERTIARY}
        suffix={UploadIcon}
        inheritStyle={styles.button}
        onClick={() => input.current?.click()}
      >
        {text}
      </Button>
    </div>
  )
}
