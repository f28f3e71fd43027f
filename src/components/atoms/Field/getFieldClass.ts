import clsx from 'clsx'
import styles from './Field.module.css'

export interface FieldState {
  isValid?: boolean
  hasError?: boolean
  disabled?: boolean
}

/** The one frame of everything that is filled in. */
export const getFieldClass = ({ isValid, hasError, disabled }: FieldState) =>
  clsx(
    styles.field,
    isValid && styles.valid,
    hasError && styles.invalid,
    disabled && styles.disabled,
  )
