/*
 * Puts the login page together from the form, the region selector and the notices, and connects
 * them to the results of two hooks that arrive as props. The form and the main button share one
 * `submit`, which checks the required fields, takes over a region from the hidden input and then
 * lets `login` go on. It serves both steps, the lookup of the address and the sending of the
 * password.
 */
import { useRef, useState } from 'react'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { checkRequiredFields } from '@/components/organisms/Form/checkRequiredFields'
import { getSubmitAction } from '@/components/organisms/Form/getSubmitAction'
import { RequiredFieldsAlert } from '@/components/organisms/Form/RequiredFieldsAlert'
import { LayoutBehaviorType } from '@/components/templates/Layout/LayoutBehaviorType'
import { getBrandName } from '@/helpers/brand/getBrandName'
import { EMOJI_CODE_POINTS } from '@/helpers/constants/emojiCodePoints'
import { getFailureText } from '@/helpers/errors/getFailureText'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../../config/pagePaths'
import type { useGeography } from '../../containers/useGeography'
import type { useLogin } from '../../containers/useLogin'
import { withLang } from '../../context/withLang'
import type { LoginState } from '../../helpers/createLoginState'
import { getLoginFormValidationRules } from '../../helpers/getLoginFormValidationRules'
import { AccountFrame } from '../AccountFrame/AccountFrame'
import { GeographySelector } from '../GeographySelector/GeographySelector'
import { LoginForm } from './LoginForm'

/**
 * `login` and `geography` are complete hook results: the hooks run in the parent, and this page
 * only reads their state and calls their functions.
 */
interface LoginPageProps {
  username: string
  login: ReturnType<typeof useLogin>
  geography: ReturnType<typeof useGeography>
  notification: LoginState['notification']
  /** By itself: the user comes back to what they have begun. */
  hasSessionEnded: boolean
  /** The account is probably gone. */
  isDeleted: boolean
}

const View = ({
  username,
  login,
  geography: { geographies, currentGeoCode, failureKey, chooseGeography },
  notification,
  hasSessionEnded,
  isDeleted,
  label,
}: LoginPageProps & LangProps<'Core', 'LoginPage'>) => {
  const [isAlertOpen, setIsAlertOpen] = useState(false)
  // Read only on submit, since a value that a script writes into the input causes no render.
  const location = useRef<HTMLInputElement>(null)
  // `isPasswordAsked` also shapes the validation below: before that step the rules get `undefined`
  // as the password, so they can tell one that isn't due yet from one left blank.
  const { password, isPasswordAsked, isSubmitting, error } = login
  const { isValid, missingInfo } = checkRequiredFields(
    getLoginFormValidationRules({
      email: username,
      password: isPasswordAsked ? password : undefined,
    }),
  )
  const submit = () => {
    // An incomplete form opens the alert about the missing fields and sends nothing.
    if (!isValid) return setIsAlertOpen(true)
    // A script that fills in the form may also choose the region.
    if (location.current?.value) chooseGeography(location.current.value)
    login.submit()
  }
  // Without the dismissal, an error from an attempt in the former region would stay on screen
  // after the switch.
  const chooseRegion = (code: string) => {
    login.dismissError()
    chooseGeography(code)
  }

  // A `notification` takes the place of the notice about the ended session, while a login error
  // can stand beside either. Only `refused` speaks of wrong credentials; the other error gets the
  // text for `failureKey`. The main button reads "Ref: Login" once a password is both asked for
  // and typed, so with the password field still empty it says "Continue".
  return (
    <AccountFrame
      title={label('Ref: Page title', { replace: { 'app name': getBrandName() ?? '' } })}
      hasBackLink={false}
      withNavBar={false}
      layoutBehaviorType={LayoutBehaviorType.CenteredPage}
      actions={[
        {
          id: 'loginSubmit',
          ...getSubmitAction(
            label(password && isPasswordAsked ? 'Ref: Login' : 'Continue'),
            { isValid, isSubmitting },
            submit,
          ),
        },
        { label: label('Ref: Register'), action: () => appHistory.push(pagePaths.LetsGo) },
        {
          label: label('I have trouble logging in'),
          action: () => appHistory.push(pagePaths.TroubleLoggingIn),
        },
      ]}
    >
      <Title tag={TitleTag.H2} size={TitleSize.HEADLINES} className="mb-M">
        {label('Ref: Hello', {
          replace: { wave_emoji: String.fromCodePoint(EMOJI_CODE_POINTS.wave) },
        })}
      </Title>
      {notification && <Notification {...notification} dismissable inheritStyle="mb-M" />}
      {hasSessionEnded && !notification && (
        <Notification look={NotificationLook.INFO} inheritStyle="mb-M">
          {label(isDeleted ? 'Ref: Account may be deleted' : 'Ref: Session ended')}
        </Notification>
      )}
      {error && (
        <Notification
          look={NotificationLook.ERROR}
          inheritStyle="mb-M"
          dismissable
          onDismiss={login.dismissError}
        >
          {label(
            error === 'refused' ? 'Ref: error, incorrect credentials' : getFailureText(failureKey),
          )}
        </Notification>
      )}
      <LoginForm
        {...login}
        username={username}
        locationRef={location}
        onSubmit={submit}
        label={label}
      />
      <GeographySelector
        geographies={geographies}
        currentGeoCode={currentGeoCode}
        handleGeographySubmit={chooseRegion}
        label={label}
      />
      <RequiredFieldsAlert
        show={isAlertOpen}
        missingInfo={missingInfo}
        onDidDismiss={() => setIsAlertOpen(false)}
        label={label}
      />
    </AccountFrame>
  )
}

/**
 * `withLang` supplies `label`, so the parent passes only `LoginPageProps`.
 */
export const LoginPage = withLang(['LoginPage'])(View)
