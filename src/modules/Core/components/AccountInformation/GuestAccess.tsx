import { useState } from 'react'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Card } from '@/components/atoms/Card/Card'
import { Divider } from '@/components/atoms/Divider/Divider'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import type { LangProps } from '@/helpers/languages/types'

interface GuestAccessProps {
  /** False when it was not possible: then `failure` is shown. */
  enter: () => Promise<boolean>
  failure: string
  label: LangProps<'Core', 'OnboardingAccountInformation'>['label']
}

/** The way in without any details. */
export const GuestAccess = ({ enter, failure, label }: GuestAccessProps) => {
  const [state, setState] = useState<'entering' | 'failed'>()
  const submit = async () => {
    setState('entering')
    setState((await enter()) ? undefined : 'failed')
  }

  return (
    <>
      {state === 'failed' && (
        <Notification look={NotificationLook.ERROR} inheritStyle="mb-M">
          {failure}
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
