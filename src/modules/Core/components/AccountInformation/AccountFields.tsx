/*
 * Renders the inputs of the registration form, at first the e-mail address alone and later the
 * name and password as well. The values and rules live in a form that is created further up and
 * reached through the context, so the input names have to be those of `NewUser`.
 */
import { useFormContext } from 'react-hook-form'
import { EmailInput } from '@/components/molecules/FormInput/EmailInput'
import { FormInput } from '@/components/molecules/FormInput/FormInput'
import { FormFieldWrapper } from '@/components/organisms/Form/FormFieldWrapper'
import { requiredFieldRule } from '@/helpers/forms/requiredFieldRule'
import type { LangProps } from '@/helpers/languages/types'
import type { NewUser } from '../../types/NewUser'
import { NewPasswordFields } from '../NewPassword/NewPasswordFields'

interface AccountFieldsProps {
  /** Beside the e-mail address. */
  withDetails: boolean
  label: LangProps<'Core', 'OnboardingAccountInformation'>['label']
}

/**
 * Inputs that are not rendered register no rules, which is why the first step can be submitted
 * with the address alone. The e-mail input keeps its place when the details appear, so it is not
 * mounted anew, and the focus moves to the first name.
 */
export const AccountFields = ({ withDetails, label }: AccountFieldsProps) => {
  // Needs a `FormProvider` above it; without one there is no form to take `control` from.
  const { control } = useFormContext<NewUser>()
  return (
    <>
      <FormFieldWrapper>
        <EmailInput
          control={control}
          name="email"
          inputLabel={label('Email')}
          required
          labelFunc={label}
        />
      </FormFieldWrapper>
      {withDetails && (
        <>
          <FormFieldWrapper>
            <FormInput
              control={control}
              name="firstName"
              inputLabel={label('First name')}
              autoComplete="given-name"
              autoFocus
              rules={requiredFieldRule(label('First name'), label)}
            />
          </FormFieldWrapper>
          <FormFieldWrapper>
            <FormInput
              control={control}
              name="lastName"
              inputLabel={label('Last name')}
              autoComplete="family-name"
              rules={requiredFieldRule(label('Last name'), label)}
            />
          </FormFieldWrapper>
          <NewPasswordFields label={label} />
        </>
      )}
    </>
  )
}
