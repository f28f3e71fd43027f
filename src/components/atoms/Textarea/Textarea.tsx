/*
 * Renders a labelled textarea with an optional counter and comment. The text lives in a state that
 * is synced with the value prop, so typing shows at once and a new value from outside still
 * replaces it. Length and hasError together decide whether the field is invalid, which sets both
 * its look and its ARIA state.
 */
import clsx from 'clsx'
import { type ComponentProps, useId } from 'react'
import { FieldLabel } from '@/components/atoms/Field/FieldLabel'
import { getFieldClass } from '@/components/atoms/Field/getFieldClass'
import { useSyncedState } from '@/components/hooks/useSyncedState'
import styles from './Textarea.module.css'

/**
 * The native value and onChange are left out because here both deal in plain strings, not events.
 */
interface TextareaProps extends Omit<ComponentProps<'textarea'>, 'value' | 'onChange'> {
  label?: string
  value?: string
  isValid?: boolean
  hasError?: boolean
  comment?: string
  /** A longer text is kept and shown as invalid until it is shortened. */
  maxlength?: number
  onChange?: (value: string) => void
}

export const Textarea = ({
  label,
  id: givenId,
  placeholder,
  value = '',
  required,
  disabled,
  isValid,
  hasError,
  comment,
  maxlength,
  onChange,
  'aria-describedby': description,
  ...others
}: TextareaProps) => {
  // The counter and the comment take their ids from this one even if the caller gives an id for
  // the field. Ids in aria-describedby that match no element are ignored, so both can be listed
  // without a check.
  const ownId = useId()
  const id = givenId ?? ownId
  const [text, setText] = useSyncedState(value)
  // A text exactly at the limit is still valid: with 5, "Lobby" passes and "Lobby." does not.
  const isInvalid = hasError || (maxlength !== undefined && text.length > maxlength)

  return (
    <div className={clsx(isInvalid && styles.invalid)}>
      <div className={styles.headline}>
        {label && <FieldLabel htmlFor={id} text={label} required={required} />}
        {maxlength !== undefined && (
          <span id={`${ownId}-count`} className={clsx('captionDefault', styles.count)}>
            {text.length} / {maxlength}
          </span>
        )}
      </div>
      <textarea
        id={id}
        className={clsx(getFieldClass({ isValid, hasError: isInvalid, disabled }), styles.textarea)}
        placeholder={placeholder}
        title={placeholder ?? label}
        value={text}
        disabled={disabled}
        aria-required={required}
        aria-invalid={isInvalid}
        aria-describedby={clsx(`${ownId}-count`, `${ownId}-comment`, description)}
        onChange={event => {
          setText(event.target.value)
          onChange?.(event.target.value)
        }}
        {...others}
      />
      {comment && (
        <p id={`${ownId}-comment`} className={clsx('bodySDefault', styles.comment)}>
          {comment}
        </p>
      )}
    </div>
  )
}
