/*
 * Offers a button for going on as a guest, with a divider that sets it apart from the form below.
 * It keeps its own state, so a failure here is shown above the button and does not mix with one of
 * the registration.
 */
import { useState } from 'react'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Card } from '@/components/atoms/Card/Card'
import { Divider } from '@/components/atoms/Divider/Divider'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { getFailureText } from '@/helpers/errors/getFailureText'
import type { LangProps, TextKey } from '@/helpers/languages/types'

interface GuestAccessProps {
  /** False when it was not possible: then `failureKey` says why. */
  enter: () => Promise<boolean>
  failureKey: TextKey<'Core'>
  label: LangProps<'Core', 'OnboardingAccountInformation'>['label']
}

/** The way in without any details. */
export const GuestAccess = ({ enter, failureKey, label }: GuestAccessProps) => {
  // Undefined means at rest, both before the first try and after a successful one.
  const [state, setState] = useState<'entering' | 'failed'>()
  const submit = async () => {
    // Also takes away the message of an earlier failure while a new try is running.
    setState('entering')
    // The button shows that it is loading until `enter` resolves; true clears the state, false
    // brings up the message.
    setState((await enter()) ? undefined : 'failed')
  }

  return (
    <>
      {state === 'failed' && (
        <Notification look={NotificationLook.ERROR} inheritStyle="mb-M">
          {label(getFailureText(failureKey))}
        </Notification>
      )}
      <Card>
        <Button
          look={ButtonLook.SECONDARY}
          fullWidth
          loading={state === 'entering'}
          onClick={submit}
        >
          {label('Continue as guest')}
        </Button>
      </Card>
      <Divider>{label('or')}</Divider>
    </>
  )
}
