/*
 * Renders the fields that a guest fills in, either to register or to log in to an existing
 * account. It stores nothing: the values come from the parent, and each keystroke sends a whole
 * new set of values back. `isNewUser` decides which fields appear and how the password field
 * presents itself.
 */
import { Card } from '@/components/atoms/Card/Card'
import { Input, type InputProps } from '@/components/atoms/Input/Input'
import { InputType } from '@/components/atoms/Input/InputType'
import { Form } from '@/components/organisms/Form/Form'
import { FormFieldWrapper } from '@/components/organisms/Form/FormFieldWrapper'
import type { LangProps } from '@/helpers/languages/types'
import type { NewUserForm } from '../../helpers/getRegistrationFormValidationRules'

interface GuestFieldsProps {
  values: NewUserForm
  /**
   * Receives the complete set of values, not just the field that has changed.
   */
  onChange: (values: NewUserForm) => void
  /** Otherwise the guest has an account already. */
  isNewUser: boolean
  onSubmit: () => void
  label: LangProps<'Core', 'GuestRegistrationForm'>['label']
}

export const GuestFields = ({ values, onChange, isNewUser, onSubmit, label }: GuestFieldsProps) => {
  // Draws one required field bound to the value of that name. A change copies the other values:
  // typing "Ann" as `firstName` reports the old object with only `firstName` replaced. `required`
  // and the value come after the spread, so `settings` can't override them.
  const renderField = (name: keyof NewUserForm, settings: InputProps) => (
    <FormFieldWrapper>
      <Input
        {...settings}
        required
        value={values[name]}
        onInputChange={value => onChange({ ...values, [name]: value })}
      />
    </FormFieldWrapper>
  )

  // Names and confirmation disappear in login mode, but what was typed there stays in the parent's
  // values. The `autoComplete` of the password lets browsers offer a new password for a
  // registration and the stored one for a login.
  return (
    <Card>
      <Form onSubmit={onSubmit}>
        {renderField('email', {
          inputLabel: label('Email'),
          inputType: InputType.EMAIL,
          autoComplete: 'email',
        })}
        {isNewUser && (
          <>
            {renderField('firstName', {
              inputLabel: label('First name'),
              autoComplete: 'given-name',
            })}
            {renderField('lastName', {
              inputLabel: label('Last name'),
              autoComplete: 'family-name',
            })}
          </>
        )}
        {renderField('password', {
          inputLabel: label('Password'),
          inputType: InputType.PASSWORD,
          autoComplete: isNewUser ? 'new-password' : 'current-password',
          inputMsg: isNewUser ? label('Ref: Password strength') : undefined,
        })}
        {isNewUser &&
          renderField('passwordConfirmation', {
            inputLabel: label('Confirm password'),
            inputType: InputType.PASSWORD,
            autoComplete: 'new-password',
          })}
      </Form>
    </Card>
  )
}
