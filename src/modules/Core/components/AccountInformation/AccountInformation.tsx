import { useRef, useState } from 'react'
import { FormProvider, useForm } from 'react-hook-form'
import { ButtonLook } from '@/components/atoms/Button/Button'
import { Card } from '@/components/atoms/Card/Card'
import { LoginIllustration } from '@/components/atoms/Illustrations/LoginIllustration'
import { TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { BottomBarPosition, BottomBarType } from '@/components/organisms/ActionsBar/types'
import { Form } from '@/components/organisms/Form/Form'
import { getSubmitAction } from '@/components/organisms/Form/getSubmitAction'
import { Layout } from '@/components/templates/Layout/Layout'
import { LayoutBehaviorType } from '@/components/templates/Layout/LayoutBehaviorType'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import { trimFormValues } from '@/helpers/forms/trimFormValues'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../../config/pagePaths'
import { withLang } from '../../context/withLang'
import { createLoginState } from '../../helpers/createLoginState'
import { openLoginPage } from '../../helpers/openLoginPage'
import type { NewUser } from '../../types/NewUser'
import { GeographySelector } from '../GeographySelector/GeographySelector'
import type { useGeography } from '../GeographySelector/useGeography'
import { isConfirmed } from '../NewPassword/isConfirmed'
import { AccountFields } from './AccountFields'
import { GuestAccess } from './GuestAccess'

/** "provider": the owner has been led to their organisation. "unknown": nobody could say. */
export type EmailCheck = 'free' | 'taken' | 'provider' | 'unknown'

interface AccountInformationProps {
  geography: Omit<ReturnType<typeof useGeography>, 'findGeoCode'>
  checkEmail: (email: string) => Promise<EmailCheck>
  /** True when the account is on its way. */
  register: (user: NewUser) => Promise<boolean>
  /** Absent where guests are not let in. */
  enterAsGuest?: () => Promise<boolean>
}

const defaultValues = { email: '', firstName: '', lastName: '', password: '', confirmPassword: '' }

const View = ({
  geography: { geographies, currentGeoCode, failureKey, chooseGeography },
  checkEmail,
  register,
  enterAsGuest,
  label,
}: AccountInformationProps & LangProps<'Core', 'OnboardingAccountInformation'>) => {
  const form = useForm({ mode: 'onChange', defaultValues })
  const checkedEmail = useRef('')
  const [areDetailsAsked, setAreDetailsAsked] = useState(false)
  const [hasFailed, setHasFailed] = useState(false)

  const submit = form.handleSubmit(async values => {
    const user = trimFormValues(values)
    setHasFailed(false)
    if (user.email !== checkedEmail.current) {
      const check = await checkEmail(user.email)
      if (check === 'taken') {
        const message = label('Ref: Input error E-mail already exists')
        return form.setError('email', { message }, { shouldFocus: true })
      }
      if (check !== 'free') return setHasFailed(check === 'unknown')
      checkedEmail.current = user.email
    }
    if (!areDetailsAsked) return setAreDetailsAsked(true)
    if (!isConfirmed(user, form.setError, label)) return
    if (!(await register(user))) {
      // The account may be there all the same, and only the answer lost.
      checkedEmail.current = ''
      return setHasFailed(true)
    }
    const notification = {
      look: NotificationLook.SUCCESS,
      title: label('Ref: Registration success title'),
      children: label('Ref: Registration success content'),
    }
    appHistory.replace(pagePaths.Login, createLoginState(notification))
  })

  const chooseRegion = (code: string) => {
    setHasFailed(false)
    chooseGeography(code)
  }

  return (
    <TitledPage title={label('Ref: Page title')} withNavBar={false}>
      <Layout
        sideImage={<LoginIllustration />}
        layoutBehaviorType={LayoutBehaviorType.CenteredPage}
        bottomBar={{
          type: BottomBarType.ACTIONS_BAR,
          position: BottomBarPosition.STATIC,
          topContent: hasFailed && (
            <Notification look={NotificationLook.ERROR}>{label(failureKey)}</Notification>
          ),
          actions: [
            getSubmitAction(
              label(areDetailsAsked ? 'Sign up' : 'Continue'),
              form.formState,
              submit,
            ),
            {
              label: label('Already have an account? Login'),
              look: ButtonLook.TERTIARY,
              action: openLoginPage,
            },
          ],
        }}
      >
        {enterAsGuest && (
          <GuestAccess enter={enterAsGuest} failure={label(failureKey)} label={label} />
        )}
        <Card
          overTitle={{
            tag: TitleTag.H1,
            size: TitleSize.HEADLINES,
            children: label('Ref: Form title'),
          }}
        >
          <FormProvider {...form}>
            <Form onSubmit={submit}>
              <AccountFields withDetails={areDetailsAsked} label={label} />
              <p className="captionDefault">{label('Required fields info')}</p>
            </Form>
          </FormProvider>
        </Card>
        <GeographySelector
          geographies={geographies}
          currentGeoCode={currentGeoCode}
          handleGeographySubmit={chooseRegion}
          label={label}
        />
      </Layout>
    </TitledPage>
  )
}

export const AccountInformation = withLang(['OnboardingAccountInformation'])(View)
