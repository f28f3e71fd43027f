/*
 * Draws a labelled text field with its icons, marks, buttons and messages. The value belongs to
 * the owner: typing and clearing both report through `onInputChange`, and the field changes once a
 * new `value` comes back. The component itself remembers just whether a password is revealed. One
 * id ties the parts together: label, icons, messages and the focus after clearing all rely on it.
 */
import clsx from 'clsx'
import { type ComponentProps, type Ref, useId, useState } from 'react'
import { FieldLabel } from '@/components/atoms/Field/FieldLabel'
import { FieldMessage } from '@/components/atoms/Field/FieldMessage'
import { getFieldClass } from '@/components/atoms/Field/getFieldClass'
import { EyeHideIcon } from '@/components/atoms/Icons/EyeHideIcon'
import { EyeIcon } from '@/components/atoms/Icons/EyeIcon'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import { FieldButton } from './FieldButton'
import { IconPosition } from './IconPosition'
import styles from './Input.module.css'
import { type InputIcon, InputIcons } from './InputIcons'
import { InputMarks } from './InputMarks'
import { InputType } from './InputType'

/**
 * These three are left out because the field handles them itself: `value` is narrowed to a string,
 * `onInputChange` gets the text instead of the event, and `inputRef` carries the ref. The other
 * native props are spread last on the input, so they win over what is set there.
 */
type NativeProps = Omit<ComponentProps<'input'>, 'value' | 'onChange' | 'ref'>

export interface InputProps extends NativeProps {
  inputLabel?: string
  inputType?: InputType
  value?: string
  icons?: InputIcon[]
  isValid?: boolean
  hasError?: boolean
  /** Says what is right or wrong with the value. */
  statusMessage?: string
  /** A note that always stands below the field. */
  inputMsg?: string
  /**
   * True unless given; the clear button also needs a value and a field that is not disabled.
   */
  isResetable?: boolean
  onInputChange?: (value: string) => void
  inputRef?: Ref<HTMLInputElement>
}

/**
 * `label` and `languageCode` are taken out here so that they do not land on the native input with
 * `others`. `aria-describedby` is taken out too, as it has to be joined with the field's own ids:
 * for id `a` and description `b` the result is `a-status a-note b`.
 */
const InputField = ({
  label,
  languageCode: _,
  inputLabel,
  inputType = InputType.TEXT,
  id: givenId,
  value = '',
  icons = [],
  placeholder,
  disabled,
  required,
  isValid,
  hasError,
  statusMessage,
  inputMsg,
  isResetable = true,
  onInputChange,
  inputRef,
  'aria-describedby': description,
  ...others
}: InputProps & LangProps) => {
  // Called even when an id is given, because hooks must run in the same order on each render.
  const ownId = useId()
  const id = givenId ?? ownId
  // Switches the input's type between text and `inputType`, on the same element, so value and
  // focus survive.
  const [isRevealed, setIsRevealed] = useState(false)

  const clear = () => {
    // A request to the owner: without a handler the value stays.
    onInputChange?.('')
    // Found by id, since `inputRef` may be an object, a function or missing.
    document.getElementById(id)?.focus()
  }

  // The clear button is skipped by the Tab key, while the eye can be reached by it. An empty
  // `value` makes both conditions yield an empty string, for which React draws nothing.
  return (
    <div>
      {inputLabel && <FieldLabel htmlFor={id} text={inputLabel} required={required} />}
      <div className={clsx(getFieldClass({ isValid, hasError, disabled }), styles.row)}>
        <InputIcons icons={icons} position={IconPosition.LEFT} fieldId={id} />
        <input
          id={id}
          ref={inputRef}
          className={styles.input}
          type={isRevealed ? InputType.TEXT : inputType}
          placeholder={placeholder}
          title={placeholder ?? inputLabel}
          value={value}
          disabled={disabled}
          aria-required={required}
          aria-invalid={hasError}
          aria-describedby={clsx(`${id}-status`, `${id}-note`, description)}
          onChange={event => onInputChange?.(event.target.value)}
          {...others}
        />
        {isResetable && !disabled && value && (
          <FieldButton tabIndex={-1} aria-label={label('clear')} onClick={clear}>
            <span className={styles.clear}>×</span>
          </FieldButton>
        )}
        <InputIcons icons={icons} position={IconPosition.RIGHT} fieldId={id} />
        <InputMarks isValid={isValid} hasError={hasError} label={label} />
        {inputType === InputType.PASSWORD && value && (
          <FieldButton
            aria-label={label(isRevealed ? 'Hide input text icon' : 'Show input text icon')}
            onClick={() => setIsRevealed(!isRevealed)}
          >
            {isRevealed ? <EyeHideIcon /> : <EyeIcon />}
          </FieldButton>
        )}
      </div>
      <FieldMessage
        id={`${id}-status`}
        text={statusMessage}
        isValid={isValid}
        hasError={hasError}
      />
      <FieldMessage id={`${id}-note`} text={inputMsg} />
    </div>
  )
}

/**
 * The wrapper supplies `label` and `languageCode`, so users of `Input` do not pass them.
 */
export const Input = withModuleLang()(InputField)
