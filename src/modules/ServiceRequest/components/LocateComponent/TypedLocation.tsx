import { useState } from 'react'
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
  const [name, setName] = useState(value)
  const confirm = () => {
    if (!name.trim()) return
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
            event.preventDefault()
            confirm()
          }}
        >
          <Input
            name="roomText"
            placeholder={label('Ref: Location name')}
            aria-label={label('Ref: Location name')}
            value={name}
            onInputChange={setName}
          />
        </form>
      </Alert>
    </>
  )
}
