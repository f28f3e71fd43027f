/*
 * Puts together the page on which a new user signs up, chooses a region or goes on as a guest.
 * `useRegistration` holds the form and decides what a submit does: it asks for the details, shows
 * a failure or registers the user. The region comes from outside, together with the key of the
 * text that explains a failure.
 */
import { FormProvider } from 'react-hook-form'
import { ButtonLook } from '@/components/atoms/Button/Button'
import { Card } from '@/components/atoms/Card/Card'
import { TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { Form } from '@/components/organisms/Form/Form'
import { getSubmitAction } from '@/components/organisms/Form/getSubmitAction'
import { LayoutBehaviorType } from '@/components/templates/Layout/LayoutBehaviorType'
import { getFailureText } from '@/helpers/errors/getFailureText'
import type { LangProps } from '@/helpers/languages/types'
import type { useGeography } from '../../containers/useGeography'
import { withLang } from '../../context/withLang'
import { openLoginPage } from '../../helpers/openLoginPage'
import { AccountFrame } from '../AccountFrame/AccountFrame'
import { GeographySelector } from '../GeographySelector/GeographySelector'
import { AccountFields } from './AccountFields'
import { GuestAccess } from './GuestAccess'
import { type RegistrationCalls, useRegistration } from './useRegistration'

/**
 * The inherited calls are not used by the page itself: they are gathered in `calls` and handed to
 * `useRegistration`.
 */
interface AccountInformationProps extends RegistrationCalls {
  geography: Omit<ReturnType<typeof useGeography>, 'findGeoCode'>
  /** Absent where guests are not let in. */
  enterAsGuest?: () => Promise<boolean>
}

const View = ({
  geography: { geographies, currentGeoCode, failureKey, chooseGeography },
  enterAsGuest,
  label,
  ...calls
}: AccountInformationProps & LangProps<'Core', 'OnboardingAccountInformation'>) => {
  // `areDetailsAsked` is the step of the form: while it is false, the page shows the e-mail
  // address and "Continue", afterwards all inputs and "Sign up".
  const { form, submit, areDetailsAsked, failure, dismissFailure } = useRegistration(calls, label)
  // A failure met in the former region says nothing about the new one, so its message goes before
  // the region changes.
  const chooseRegion = (code: string) => {
    dismissFailure()
    chooseGeography(code)
  }

  // A failure has two texts. If the registration may have arrived, the user reads that no answer
  // came; otherwise, as when the address could not be checked and the failure is an empty object,
  // `failureKey` decides. The bar lies outside the `FormProvider`, so it is given `formState` and
  // `submit` directly.
  return (
    <AccountFrame
      title={label('Ref: Page title')}
      withNavBar={false}
      layoutBehaviorType={LayoutBehaviorType.CenteredPage}
      actionsBarTopContent={
        failure && (
          <Notification look={NotificationLook.ERROR}>
            {label(failure.mayHaveArrived ? 'Ref: No answer' : getFailureText(failureKey))}
          </Notification>
        )
      }
      actions={[
        getSubmitAction(label(areDetailsAsked ? 'Sign up' : 'Continue'), form.formState, submit),
        {
          label: label('Already have an account? Login'),
          look: ButtonLook.TERTIARY,
          action: openLoginPage,
        },
      ]}
    >
      {enterAsGuest && <GuestAccess enter={enterAsGuest} failureKey={failureKey} label={label} />}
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
    </AccountFrame>
  )
}

export const AccountInformation = withLang(['OnboardingAccountInformation'])(View)
