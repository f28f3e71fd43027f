/*
 * Lists password rules under a heading and tests the value against them on each render, without
 * state of its own. Until validation is triggered, rows get undefined instead of a result.
 */
import clsx from 'clsx'
import { runtimeKey } from '@/helpers/languages/runtimeKey'
import type { Label } from '@/helpers/languages/types'
import { PasswordRule } from './PasswordRule'
import styles from './PasswordValidation.module.css'

interface PasswordValidationProps {
  id?: string
  /** By the last word of their text keys. */
  rules: Record<string, RegExp>
  value?: string
  label: Label
  /** Until then, no rule counts as passed or failed. */
  triggerValidation: boolean
}

export const PasswordValidation = ({
  id,
  rules,
  value = '',
  label,
  triggerValidation,
}: PasswordValidationProps) => {
  // One failed rule is enough to mark the heading. Rules are tested here and again below, so they
  // must not have the g flag, which makes test() continue from its last match.
  const hasFailed = triggerValidation && Object.values(rules).some(rule => !rule.test(value))

  return (
    <div id={id} className={clsx('bodySDefault', styles.validation)}>
      <p className={clsx(hasFailed && styles.failed)}>{label('Password must contain')}</p>
      <ul>
        {Object.entries(rules).map(([name, rule]) => (
          <PasswordRule
            key={name}
            text={label(runtimeKey(`Ref: Password validation ${name}`))}
            isPassed={triggerValidation ? rule.test(value) : undefined}
            label={label}
          />
        ))}
      </ul>
    </div>
  )
}
