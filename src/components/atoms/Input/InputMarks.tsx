/*
 * Turns the two flags of a field into icons with hidden words beside them. The flags are looked at
 * separately: with both set, both marks appear, the error first, and with neither, nothing is
 * drawn.
 */
import type { FieldState } from '@/components/atoms/Field/getFieldClass'
import { CheckIcon } from '@/components/atoms/Icons/CheckIcon'
import type { IconComponent } from '@/components/atoms/Icons/createIcon'
import { ErrorFilledIcon } from '@/components/atoms/Icons/ErrorFilledIcon'
import type { Label } from '@/helpers/languages/types'
import styles from './Input.module.css'

interface MarkProps {
  icon: IconComponent
  className: string
  text: string
}

/**
 * `icon` is renamed to `Icon` because JSX takes a lower-case tag for an HTML element.
 */
const Mark = ({ icon: Icon, className, text }: MarkProps) => (
  <span className={styles.icon}>
    <Icon className={className} />
    <span className="sr-only">{text}</span>
  </span>
)

/**
 * The flags are picked from `FieldState`, so the marks and the field's class share one definition
 * of them.
 */
interface InputMarksProps extends Pick<FieldState, 'isValid' | 'hasError'> {
  label: Label
}

/** Says by an icon, and to a screen reader in words, what the field's value is like. */
export const InputMarks = ({ isValid, hasError, label }: InputMarksProps) => (
  <>
    {hasError && (
      <Mark
        icon={ErrorFilledIcon}
        className="icon_danger_filled"
        text={label('Wrong input icon')}
      />
    )}
    {isValid && (
      <Mark icon={CheckIcon} className="icon_success_filled" text={label('Correct input icon')} />
    )}
  </>
)
