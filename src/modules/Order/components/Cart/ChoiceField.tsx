/*
 * A required select for a list that is loaded elsewhere, with a retry button when loading has
 * failed. The caller owns the list, the choice and the error.
 */
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { ButtonSize } from '@/components/atoms/Button/ButtonSize'
import { Select } from '@/components/atoms/Select/Select'
import type { SelectOption } from '@/components/atoms/Select/SelectOption'
import { getFailureText } from '@/helpers/errors/getFailureText'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import styles from './Cart.module.css'

interface ChoiceFieldProps {
  name: string
  /** Nothing until they are known. */
  options?: SelectOption[]
  /**
   * Wins over error: with both set, the failure text is shown, since a missing choice can't be
   * made up for without a list.
   */
  hasFailed: boolean
  onRetry: () => void
  /** What is chosen, also before its list is there. */
  chosen?: SelectOption
  error?: string
  onChange: (option: SelectOption) => void
}

/**
 * Without a list, the chosen option becomes the only entry, so its label can be shown while the
 * select stays disabled. An empty list disables it too, but isn't replaced by the chosen option.
 */
const View = ({
  name,
  options,
  hasFailed,
  onRetry,
  chosen,
  error,
  onChange,
  label,
}: ChoiceFieldProps & LangProps<'Order', 'Cart'>) => (
  <div className={styles.choice}>
    <Select
      label={name}
      required
      placeholder={label('Ref: Please select')}
      options={options ?? (chosen ? [chosen] : [])}
      value={chosen?.value ?? null}
      disabled={!options?.length}
      hasError={hasFailed || Boolean(error)}
      message={hasFailed ? label(getFailureText()) : error}
      onChange={onChange}
    />
    {hasFailed && (
      <Button look={ButtonLook.SECONDARY} size={ButtonSize.SMALL} onClick={onRetry}>
        {label('retry', capitalize)}
      </Button>
    )}
  </div>
)

/** A choice between what the restaurant has just offered. */
export const ChoiceField = withLang(['Cart'])(View)
