import { useState } from 'react'
import { Link } from 'wouter'
import { ButtonLook } from '@/components/atoms/Button/Button'
import { Card } from '@/components/atoms/Card/Card'
import { FormFieldWrapper } from '@/components/atoms/FormFieldWrapper/FormFieldWrapper'
import { LoginIllustration } from '@/components/atoms/Illustrations/LoginIllustration'
import { Input } from '@/components/atoms/Input/Input'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { RequiredFieldsAlert } from '@/components/molecules/RequiredFieldsAlert/RequiredFieldsAlert'
import { BottomBarPosition, BottomBarType } from '@/components/organisms/ActionsBar/types'
import { checkRequiredFields } from '@/components/organisms/Form/checkRequiredFields'
import { Form } from '@/components/organisms/Form/Form'
import { Layout } from '@/components/templates/Layout/Layout'
import { LayoutBehaviorType } from '@/components/templates/Layout/LayoutBehaviorType'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import { getBrandName } from '@/helpers/brand/getBrandName'
import { EMOJI_CODE_POINTS } from '@/helpers/constants/emojiCodePoints'
import { InputType } from '@/helpers/constants/InputType'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../../config/pagePaths'
import { withLang } from '../../context/withLang'
import type { useLogin } from './useLogin'

interface LoginPageProps extends ReturnType<typeof useLogin> {
  username: string
}

const View = ({
  label,
  username,
  password,
  isPasswordAsked,
  isSubmitting,
  error,
  changeUsername,
  setPassword,
  submit,
  dismissError,
}: LoginPageProps & LangProps<'Core', 'LoginPage'>) => {
  const [isAlertOpen, setIsAlertOpen] = useState(false)
  const { isValid, missingInfo } = checkRequiredFields({
    Email: () => username !== '',
    Password: () => !isPasswordAsked || password !== '',
  })
  const trySubmit = () => (isValid ? submit() : setIsAlertOpen(true))

  return (
    <TitledPage
      title={label('Ref: Page title', { replace: { 'app name': getBrandName() ?? '' } })}
      hasBackLink={false}
      withNavBar={false}
      hideAccountLink
    >
      <Layout
        sideImage={<LoginIllustration />}
        layoutBehaviorType={LayoutBehaviorType.CenteredPage}
        bottomBar={{
          type: BottomBarType.ACTIONS_BAR,
          position: BottomBarPosition.STATIC,
          actions: [
            {
              id: 'loginSubmit',
              label: password && isPasswordAsked ? label('Ref: Login') : label('Continue'),
              look: isValid ? ButtonLook.PRIMARY : ButtonLook.INACTIVE,
              loading: isSubmitting,
              action: trySubmit,
            },
            { label: label('Ref: Register'), action: () => appHistory.push(pagePaths.LetsGo) },
            {
              label: label('I have trouble logging in'),
              action: () => appHistory.push(pagePaths.TroubleLoggingIn),
            },
          ],
        }}
      >
        <Title tag={TitleTag.H2} size={TitleSize.HEADLINES} className="mb-L">
          {label('Ref: Hello', {
            replace: { wave_emoji: String.fromCodePoint(EMOJI_CODE_POINTS.wave) },
          })}
        </Title>
        {error && (
          <Notification look={NotificationLook.ERROR} dismissable onDismiss={dismissError}>
            {error === 'refused'
              ? label('Ref: error, incorrect credentials')
              : label('Something went wrong')}
          </Notification>
        )}
        <Card>
          <Form onSubmit={trySubmit}>
            <FormFieldWrapper>
              <Input
                inputLabel={label('Email')}
                inputType={InputType.EMAIL}
                placeholder={label('Ref: Email field placeholder')}
                autoComplete="email"
                required
                value={username}
                onInputChange={changeUsername}
              />
            </FormFieldWrapper>
            {isPasswordAsked && (
              <FormFieldWrapper>
                <Input
                  inputLabel={label('Password')}
                  inputType={InputType.PASSWORD}
                  title={label('Ref: Password field title')}
                  placeholder="********"
                  autoComplete="current-password"
                  required
                  autoFocus
                  value={password}
                  onInputChange={setPassword}
                />
                <Link to={pagePaths.PasswordForgotten} className="bodySLink">
                  {label('I forgot my password.')}
                </Link>
              </FormFieldWrapper>
            )}
            <p className="captionDefault">{label('Required fields info')}</p>
          </Form>
        </Card>
      </Layout>
      <RequiredFieldsAlert
        show={isAlertOpen}
        missingInfo={missingInfo}
        onDidDismiss={() => setIsAlertOpen(false)}
        label={label}
      />
    </TitledPage>
  )
}

export const LoginPage = withLang(['LoginPage'])(View)
