/*
 * Asks for a new value in an alert with one text field, or only for a yes when there is a message.
 * The typed text, the error and the pending state live here, while the parent decides whether the
 * dialog is open. The confirm button and the form's Enter key run the same `submit`, which waits
 * for the handler's answer: no answer clears and closes the dialog, a text stays at the field as
 * its error.
 */
import { type ReactNode, useRef, useState } from 'react'
import { Input } from '@/components/atoms/Input/Input'
import { Alert } from '@/components/molecules/Alert/Alert'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import type { ListItemEdit } from './ListItem'

interface EditDialogProps extends ListItemEdit {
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
  const field = useRef<HTMLInputElement>(null)
  const [text, setText] = useState('')
  const [error, setError] = useState<string>()
  const [isSubmitting, setIsSubmitting] = useState(false)

  const change = (typed: string) => {
    setText(typed)
    setError(undefined)
  }
  const leave = () => {
    change('')
    onDismiss()
  }
  const submit = async () => {
    // Enter still reaches the form while the button shows that it is loading, so a second submit
    // is stopped here.
    if (isSubmitting) return
    // With a message there is no field to fill, so `validate` is skipped and the untouched empty
    // text goes to `handleSubmit`.
    if (!message && validate && !validate(text)) return leave()
    setIsSubmitting(true)
    const refusal = await handleSubmit(text)
    setIsSubmitting(false)
    // A handler that returns nothing gives `undefined` here, which counts as accepted.
    if (!refusal) return leave()
    setError(refusal)
    field.current?.focus()
  }

  return (
    <Alert
      isOpen={isOpen}
      header={header}
      message={message}
      buttons={[
        cancelButtonLabel ?? label('cancel', capitalize),
        {
          text: confirmButtonLabel ?? label('confirm', capitalize),
          handler: submit,
          staysOpen: true,
          loading: isSubmitting,
        },
      ]}
      // What is on its way may come back.
      onDidDismiss={isSubmitting ? onDismiss : leave}
    >
      {!message && (
        <form
          onSubmit={event => {
            event.preventDefault()
            submit()
          }}
        >
          <Input
            aria-labelledby={labelId}
            inputRef={field}
            inputType={inputType}
            placeholder={`${value}`}
            value={text}
            hasError={Boolean(error)}
            statusMessage={error}
            onInputChange={change}
          />
        </form>
      )}
    </Alert>
  )
}

export const EditDialog = withModuleLang()(Dialog)
