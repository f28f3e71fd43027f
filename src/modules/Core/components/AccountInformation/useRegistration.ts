import { useRef, useState } from 'react'
import { useForm } from 'react-hook-form'
import { NotificationLook } from '@/components/molecules/Notification/Notification'
import type { ApiResult } from '@/helpers/fetch/types'
import { trimFormValues } from '@/helpers/forms/trimFormValues'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../../config/pagePaths'
import { createLoginState } from '../../helpers/createLoginState'
import type { NewUser } from '../../types/NewUser'
import { isConfirmed } from '../NewPassword/isConfirmed'

/** "provider": the owner has been led to their organisation. "unknown": nobody could say. */
export type EmailCheck = 'free' | 'taken' | 'provider' | 'unknown'

type Registration = Pick<ApiResult<unknown>, 'ok' | 'mayHaveArrived'>

export interface RegistrationCalls {
  checkEmail: (email: string) => Promise<EmailCheck>
  /** Says whether the account is on its way, as a call does. */
  register: (user: NewUser) => Promise<Registration>
}

const defaultValues = { email: '', firstName: '', lastName: '', password: '', confirmPassword: '' }

/** Asks for the e-mail address first: who has an account is spared all the rest. */
export const useRegistration = (
  { checkEmail, register }: RegistrationCalls,
  label: LangProps<'Core', 'OnboardingAccountInformation'>['label'],
) => {
  const form = useForm({ mode: 'onChange', defaultValues })
  const checkedEmail = useRef('')
  const [areDetailsAsked, setAreDetailsAsked] = useState(false)
  const [failure, setFailure] = useState<Registration>()

  const submit = form.handleSubmit(async values => {
    const user = trimFormValues(values)
    setFailure(undefined)
    if (user.email !== checkedEmail.current) {
      const check = await checkEmail(user.email)
      if (check === 'taken') {
        const message = label('Ref: Input error E-mail already exists')
        return form.setError('email', { message }, { shouldFocus: true })
      }
      if (check === 'unknown') return setFailure({})
      if (check === 'provider') return
      checkedEmail.current = user.email
    }
    if (!areDetailsAsked) return setAreDetailsAsked(true)
    if (!isConfirmed(user, form.setError, label)) return
    const registration = await register(user)
    if (!registration.ok) {
      // The account may be there all the same, and only the answer lost.
      checkedEmail.current = ''
      return setFailure(registration)
    }
    const notification = {
      look: NotificationLook.SUCCESS,
      title: label('Ref: Registration success title'),
      children: label('Ref: Registration success content'),
    }
    appHistory.replace(pagePaths.Login, createLoginState(notification))
  })

  return { form, submit, areDetailsAsked, failure, dismissFailure: () => setFailure(undefined) }
}
