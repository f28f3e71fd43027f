import { type ReactNode, useState } from 'react'
import { Input } from '@/components/atoms/Input/Input'
import { Alert } from '@/components/molecules/Alert/Alert'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import type { ListItemEdit } from './ListItem'

export interface EditDialogProps extends ListItemEdit {
  header: ReactNode
  /** What the row shows now. */
  value?: ReactNode
  /** The id of the text that names the field. */
  labelId: string
  isOpen: boolean
  onDismiss: () => void
}

const Dialog = ({
  header,
  value = '',
  labelId,
  isOpen,
  onDismiss,
  inputType,
  message,
  validate,
  handleSubmit,
  confirmButtonLabel,
  cancelButtonLabel,
  label,
}: EditDialogProps & LangProps) => {
  const [text, setText] = useState('')
  const submit = () => {
    if (message || !validate || validate(text)) handleSubmit(text)
  }

  return (
    <Alert
      isOpen={isOpen}
      header={header}
      message={message}
      buttons={[
        cancelButtonLabel ?? label('cancel', { textTransform: 'capitalize' }),
        {
          text: confirmButtonLabel ?? label('confirm', { textTransform: 'capitalize' }),
          handler: submit,
        },
      ]}
      onDidDismiss={() => {
        setText('')
        onDismiss()
      }}
    >
      {!message && (
        <form method="dialog" onSubmit={submit}>
          <Input
            aria-labelledby={labelId}
            inputType={inputType}
            placeholder={`${value}`}
            value={text}
            onInputChange={setText}
          />
        </form>
      )}
    </Alert>
  )
}

export const EditDialog = withModuleLang()(Dialog)
