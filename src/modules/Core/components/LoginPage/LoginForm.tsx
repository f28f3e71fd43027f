/*
 * Draws the sign-in fields without state of its own: values come from the parent and changes go
 * back through callbacks. The e-mail field is there from the start; the password field and the
 * link for a forgotten password join it once `isPasswordAsked` is true. Both steps call the same
 * `onSubmit`, so the parent decides what submitting means at that moment.
 */
import clsx from 'clsx'
import type { Ref } from 'react'
import { Link } from 'wouter'
import { Card } from '@/components/atoms/Card/Card'
import { Input } from '@/components/atoms/Input/Input'
import { InputType } from '@/components/atoms/Input/InputType'
import { Form } from '@/components/organisms/Form/Form'
import { FormFieldWrapper } from '@/components/organisms/Form/FormFieldWrapper'
import type { LangProps } from '@/helpers/languages/types'
import { pagePaths } from '../../config/pagePaths'
import type { useLogin } from '../../containers/useLogin'
import styles from './LoginForm.module.css'

/**
 * Taken from the hook's return type, so a changed signature there shows up here at compile time.
 */
interface LoginFormProps
  extends Pick<
    ReturnType<typeof useLogin>,
    'password' | 'isPasswordAsked' | 'changeUsername' | 'setPassword'
  > {
  username: string
  /**
   * Gives the parent access to the hidden `hLocation` input. React doesn't control its value, so
   * what a script writes there stays until the parent reads it on submit.
   */
  locationRef: Ref<HTMLInputElement>
  onSubmit: () => void
  label: LangProps<'Core', 'LoginPage'>['label']
}

export const LoginForm = ({
  username,
  password,
  isPasswordAsked,
  changeUsername,
  setPassword,
  locationRef,
  onSubmit,
  label,
}: LoginFormProps) => (
  <Card>
    <Form onSubmit={onSubmit}>
      <input type="hidden" name="hLocation" ref={locationRef} />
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
          <Link to={pagePaths.PasswordForgotten} className={clsx('bodySLink', styles.forgotten)}>
            {label('I forgot my password.')}
          </Link>
        </FormFieldWrapper>
      )}
      <p className="captionDefault">{label('Required fields info')}</p>
    </Form>
  </Card>
)
