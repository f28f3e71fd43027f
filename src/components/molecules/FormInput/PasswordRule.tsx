/*
 * Shows one password rule as a list item in one of three states: not judged yet, passed or failed.
 * A judged rule also says its result in text for screen readers.
 */
import { ValidationDefaultIcon } from '@/components/atoms/Icons/ValidationDefaultIcon'
import { ValidationInvalidIcon } from '@/components/atoms/Icons/ValidationInvalidIcon'
import { ValidationValidIcon } from '@/components/atoms/Icons/ValidationValidIcon'
import type { Label } from '@/helpers/languages/types'
import styles from './PasswordValidation.module.css'

interface PasswordRuleProps {
  text: string
  isPassed?: boolean
  label: Label
}

export const PasswordRule = ({ text, isPassed, label }: PasswordRuleProps) => {
  // Compares with undefined because false means failed; a plain falsy check would show failed
  // rules as not judged.
  if (isPassed === undefined) {
    return (
      <li>
        <ValidationDefaultIcon />
        {text}
      </li>
    )
  }
  const Icon = isPassed ? ValidationValidIcon : ValidationInvalidIcon
  return (
    <li className={isPassed ? styles.passed : styles.failed}>
      <Icon />
      {text}
      <span className="sr-only">{label(isPassed ? 'Correct input icon' : 'Wrong input icon')}</span>
    </li>
  )
}
