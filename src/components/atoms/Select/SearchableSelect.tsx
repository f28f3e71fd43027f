import clsx from 'clsx'
import { useMemo } from 'react'
import ReactSelect, { createFilter } from 'react-select'
import { getFieldClass } from '@/components/atoms/Field/getFieldClass'
import { ArrowDownIcon } from '@/components/atoms/Icons/ArrowDownIcon'
import { foldCase } from '@/helpers/languages/foldCase'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import { getSpokenTexts } from './getSpokenTexts'
import styles from './SearchableSelect.module.css'
import type { SelectControlProps } from './SelectControlProps'
import type { SelectOption } from './SelectOption'

const components = {
  DropdownIndicator: () => <ArrowDownIcon className={clsx('icon_current', styles.arrow)} />,
}

const matches = createFilter<SelectOption>({
  stringify: ({ label, value }) => foldCase(`${label} ${value}`),
})

const View = ({
  id,
  selected = null,
  disabled,
  className,
  inputRef,
  onChange,
  onInputChange,
  'aria-describedby': messageId,
  'aria-required': required,
  label,
  languageCode: _,
  ...others
}: SelectControlProps & LangProps) => (
  <ReactSelect
    placeholder={label('Please select')}
    noOptionsMessage={() => label('Your selection did not return any result.')}
    filterOption={(option, typed) => matches(option, foldCase(typed))}
    {...others}
    {...useMemo(() => getSpokenTexts(label), [label])}
    unstyled
    inputId={id}
    required={required}
    ref={inputRef}
    className={className}
    value={selected}
    isDisabled={disabled}
    isOptionDisabled={option => Boolean(option.disabled)}
    aria-errormessage={messageId}
    components={components}
    classNames={{
      control: () =>
        clsx(getFieldClass({ hasError: others['aria-invalid'], disabled }), styles.control),
      placeholder: () => clsx(styles.placeholder),
      menu: () => clsx(styles.menu),
      noOptionsMessage: () => clsx(styles.noOptions),
      option: ({ data, isFocused, isSelected, isDisabled }) =>
        clsx(
          styles.option,
          isFocused && styles.focused,
          isSelected && styles.selected,
          isDisabled && styles.disabled,
          data.className,
        ),
    }}
    onChange={option => option && onChange?.(option)}
    onInputChange={text => onInputChange?.(text)}
  />
)

export default withModuleLang()(View)
