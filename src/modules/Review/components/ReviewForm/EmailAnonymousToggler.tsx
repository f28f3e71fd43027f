/*
 * Lets an author choose between sending a review anonymously and leaving an email address. It
 * holds no state: both values come in as props, and changes go out through the two callbacks. The
 * email field is rendered just while the review is not anonymous.
 */
import { Checkbox } from '@/components/atoms/Checkbox/Checkbox'
import { Input } from '@/components/atoms/Input/Input'
import { InputType } from '@/components/atoms/Input/InputType'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import styles from './EmailAnonymousToggler.module.css'

interface EmailAnonymousTogglerProps {
  email: string
  /**
   * Decides whether the error is shown, not whether the review can be sent: ReviewFields also
   * passes true for an empty address before the first attempt to submit.
   */
  isValidEmail: boolean
  isAnonymous: boolean
  onEmailChange: (email: string) => void
  onToggleAnonymous: (isAnonymous: boolean) => void
}

const View = ({
  email,
  isValidEmail,
  isAnonymous,
  onEmailChange,
  onToggleAnonymous,
  label,
}: EmailAnonymousTogglerProps & LangProps<'Review', 'EmailAnonymousToggler'>) => (
  <div className={styles.fields}>
    <Checkbox
      inputLabel={label('Ref: Send anonymously')}
      checked={isAnonymous}
      onClick={(_, { checked }) => onToggleAnonymous(checked)}
    />
    {!isAnonymous && (
      <Input
        id="email"
        inputType={InputType.EMAIL}
        autoComplete="email"
        inputLabel={label('Ref: Your email address')}
        placeholder={label('Ref: Email field placeholder')}
        value={email}
        hasError={!isValidEmail}
        statusMessage={isValidEmail ? undefined : label('Ref: Invalid email format')}
        onInputChange={onEmailChange}
      />
    )}
  </div>
)

/**
 * Wraps the view so that it gets its label prop; callers pass the other five.
 */
export const EmailAnonymousToggler = withLang(['EmailAnonymousToggler'])(View)
