/*
 * Lets the user type the name of a place in a dialog. The typed text stays in local state and
 * reaches the parent only on confirm, trimmed and never empty. The confirm button and the form's
 * submit event share one handler, so both follow the same check.
 */
import { useRef, useState } from 'react'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Input } from '@/components/atoms/Input/Input'
import { useToggle } from '@/components/hooks/useToggle'
import { Alert } from '@/components/molecules/Alert/Alert'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import styles from './TypedLocation.module.css'

interface TypedLocationProps extends Pick<LangProps<'ServiceRequest', 'Locate'>, 'label'> {
  /** What was typed before. */
  value: string
  onConfirm: (name: string) => void
}

/** For a place that the site's list doesn't have. */
export const TypedLocation = ({ value, onConfirm, label }: TypedLocationProps) => {
  const { state: isOpen, toggleOn, toggleOff } = useToggle()
  // The prop only seeds the state on the first render. The state lives outside the alert, so text
  // typed before a cancel is there when the dialog opens again.
  const [name, setName] = useState(value)
  const [isMissing, setIsMissing] = useState(false)
  const field = useRef<HTMLInputElement>(null)
  const confirm = () => {
    // A name of spaces alone counts as missing, since it trims to an empty string. The dialog then
    // stays open, with the message shown and the field focused.
    if (!name.trim()) {
      setIsMissing(true)
      return field.current?.focus()
    }
    // The confirm button is marked staysOpen, so a valid name has to close the dialog here.
    toggleOff()
    onConfirm(name.trim())
  }
  return (
    <>
      <Button look={ButtonLook.TERTIARY} className={styles.open} onClick={toggleOn}>
        {label('Ref: Enter manual location')}
      </Button>
      <Alert
        isOpen={isOpen}
        header={label('Ref: Enter Location name')}
        buttons={[
          label('cancel', capitalize),
          {
            text: label('confirm', capitalize),
            handler: confirm,
            staysOpen: true,
          },
        ]}
        onDidDismiss={toggleOff}
      >
        <form
          onSubmit={event => {
            // Without this, pressing Enter in the field would make the browser submit the form and
            // load the page anew.
            event.preventDefault()
            confirm()
          }}
        >
          <Input
            name="roomText"
            placeholder={label('Ref: Location name')}
            aria-label={label('Ref: Location name')}
            inputRef={field}
            value={name}
            hasError={isMissing}
            statusMessage={
              isMissing
                ? label('Ref: Input required', {
                    replace: { input_name: label('Ref: Location name') },
                  })
                : undefined
            }
            onInputChange={typed => {
              setName(typed)
              // The message goes away with the next change; the name is judged again only on
              // confirm.
              setIsMissing(false)
            }}
          />
        </form>
      </Alert>
    </>
  )
}
