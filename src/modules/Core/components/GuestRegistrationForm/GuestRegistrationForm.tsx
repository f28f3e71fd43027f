/*
 * Lets a guest register or log in on the same page, with a switch between the two modes. The mode
 * selects the validation rules, the call to make, the button's label and the wording of errors,
 * while one set of values serves both. Submitting checks the fields first, then waits for the call
 * and shows the problem it resolves to, if there is one. Leaving the page after a success is up to
 * the caller.
 */
import { useState } from 'react'
import { Title, TitleTag } from '@/components/atoms/Title/Title'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { OptionButtons } from '@/components/molecules/OptionButtons/OptionButtons'
import { checkRequiredFields } from '@/components/organisms/Form/checkRequiredFields'
import { getSubmitAction } from '@/components/organisms/Form/getSubmitAction'
import { RequiredFieldsAlert } from '@/components/organisms/Form/RequiredFieldsAlert'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import { getFailureText } from '@/helpers/errors/getFailureText'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import type { LoginError } from '../../helpers/getLoginError'
import { getLoginFormValidationRules } from '../../helpers/getLoginFormValidationRules'
import { getRegistrationFormValidationRules } from '../../helpers/getRegistrationFormValidationRules'
import type { NewUser } from '../../types/NewUser'
import { AccountFrame } from '../AccountFrame/AccountFrame'
import { GuestFields } from './GuestFields'
import styles from './GuestRegistrationForm.module.css'
import { getGuestPurpose } from './getGuestPurpose'

/** "unclear": the account may have been made all the same. */
type Problem = LoginError | 'unclear'

interface GuestRegistrationFormProps {
  /** The path of the page that a guest can't open. */
  origin: string
  /**
   * Resolves to undefined when it has worked, otherwise to the kind of problem. `login` does the
   * same.
   */
  register: (user: NewUser) => Promise<Problem | undefined>
  isRegistering: boolean
  /** Why the back end has refused the registration, in its own words. */
  refusal: string | undefined
  login: (username: string, password: string) => Promise<LoginError | undefined>
}

/**
 * The order of the buttons; each name is also the key of its label.
 */
const modes = ['Register', 'Login'] as const

/**
 * Empty strings rather than undefined keep the inputs controlled from the first render.
 */
const noValues = { email: '', firstName: '', lastName: '', password: '', passwordConfirmation: '' }

/**
 * Passed to the alert only in register mode; a login goes without special messages.
 */
const registrationMessages = {
  Email: 'Email is not valid',
  Password: 'Ref: Password strength',
  'Password confirmation': 'passwords do not match',
}

const View = ({
  origin,
  register,
  isRegistering,
  refusal,
  login,
  label,
}: GuestRegistrationFormProps & LangProps<'Core', 'GuestRegistrationForm' | 'LoginPage'>) => {
  // Shared by both modes, so an email typed for the registration is still there after switching to
  // the login.
  const [values, setValues] = useState(noValues)
  const [mode, setMode] = useState<(typeof modes)[number]>('Register')
  const [isAlertOpen, setIsAlertOpen] = useState(false)
  const [isSubmitting, setIsSubmitting] = useState(false)
  const [problem, setProblem] = useState<Problem>()
  const isNewUser = mode === 'Register'
  // For example, '/order/cart' gives the title 'Register' and the reason 'to place an order'. A
  // path without an entry gives 'Register' and no reason.
  const { title, reason } = getGuestPurpose(origin)
  // Worked out anew on each render, so the result fits the current values and mode.
  const { isValid, missingInfo } = checkRequiredFields<string>(
    isNewUser ? getRegistrationFormValidationRules(values) : getLoginFormValidationRules(values),
  )

  // Both the page's button and the form itself call this, so validity is checked here and not left
  // to the button. The old problem is cleared before the call, which takes its notice away while
  // the new attempt runs. Both calls have to report failure by resolving to a problem: a rejection
  // would skip the last line and leave `isSubmitting` on.
  const submit = async () => {
    if (!isValid) return setIsAlertOpen(true)
    setIsSubmitting(true)
    setProblem(undefined)
    setProblem(await (isNewUser ? register(values) : login(values.email, values.password)))
    setIsSubmitting(false)
  }
  // One text for each kind of problem. `refusal` can be undefined, in which case the notice falls
  // back to the `failed` text.
  const messages = {
    refused: isNewUser ? refusal : label('Ref: error, incorrect credentials'),
    failed: label(getFailureText()),
    unclear: label('Ref: Log in to find out'),
  }
  // The problem has to go with the mode, since its text depends on it: 'refused' left over from a
  // login would otherwise be shown as a refused registration.
  const changeMode = (name: typeof mode) => {
    setMode(name)
    setProblem(undefined)
  }

  // This stands in for the form only; the state lives in this component, so the values and the
  // mode are still there when the form comes back.
  if (isRegistering) return <LoadingPage />
  return (
    <AccountFrame
      title={label(title)}
      withNavBar={false}
      actions={[
        getSubmitAction(label(isNewUser ? 'Sign up' : 'Login'), { isValid, isSubmitting }, submit),
      ]}
    >
      <Title tag={TitleTag.H1}>
        {label('Ref: Page Headline')} {reason && label(reason)}
      </Title>
      <div className={styles.modes}>
        <OptionButtons
          options={modes.map(name => ({ value: name, label: label(name) }))}
          selected={[mode]}
          onClick={changeMode}
        />
      </div>
      {problem && (
        <Notification
          look={NotificationLook.ERROR}
          title={messages[problem] ?? messages.failed}
          inheritStyle="mb-M"
          dismissable
          onDismiss={() => setProblem(undefined)}
        />
      )}
      <GuestFields
        values={values}
        onChange={setValues}
        isNewUser={isNewUser}
        onSubmit={submit}
        label={label}
      />
      <RequiredFieldsAlert
        show={isAlertOpen}
        missingInfo={missingInfo}
        msgCodes={isNewUser ? registrationMessages : undefined}
        onDidDismiss={() => setIsAlertOpen(false)}
        label={label}
      />
    </AccountFrame>
  )
}

export const GuestRegistrationForm = withLang(['GuestRegistrationForm', 'LoginPage'])(View)
