import clsx from 'clsx'
import { getFieldClass } from '@/components/atoms/Field/getFieldClass'
import { ArrowDownIcon } from '@/components/atoms/Icons/ArrowDownIcon'
import styles from './NativeSelect.module.css'
import type { SelectControlProps } from './SelectControlProps'

export const NativeSelect = ({
  options,
  selected,
  placeholder,
  className,
  onChange,
  inputRef,
  noOptionsMessage,
  onInputChange: _search,
  formatOptionLabel: _format,
  ...others
}: SelectControlProps) => {
  const index = options.findIndex(({ value }) => value === selected?.value)
  return (
    <div className={styles.wrapper}>
      <select
        {...others}
        ref={inputRef}
        className={clsx(
          getFieldClass({ hasError: others['aria-invalid'], disabled: others.disabled }),
          styles.select,
          !selected && styles.empty,
          className,
        )}
        value={index < 0 ? '' : index}
        onChange={event => {
          const option = options[Number(event.target.value)]
          if (option) onChange?.(option)
        }}
      >
        <option value="" disabled hidden>
          {selected?.label ?? placeholder}
        </option>
        {options.map(({ value, label, disabled, className }, index) => (
          <option key={value} value={index} disabled={disabled} className={className}>
            {label}
          </option>
        ))}
        {!options.length && noOptionsMessage && (
          <option disabled>{noOptionsMessage({ inputValue: '' })}</option>
        )}
      </select>
      <ArrowDownIcon className={clsx('icon_current', styles.arrow)} />
    </div>
  )
}
