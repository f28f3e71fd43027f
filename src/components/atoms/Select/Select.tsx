import { useId } from 'react'
import { FieldLabel } from '@/components/atoms/Field/FieldLabel'
import { FieldMessage } from '@/components/atoms/Field/FieldMessage'
import { useOnDemand } from '@/helpers/modules/useOnDemand'
import { NativeSelect } from './NativeSelect'
import { onDemandSearchableSelect } from './onDemandSearchableSelect'
import type { SelectControlProps } from './SelectControlProps'
import { findOption, type SelectOption } from './SelectOption'

const SearchableSelect = (control: SelectControlProps) => {
  // All options can be reached without the search field, too.
  const { value: Control = NativeSelect } = useOnDemand(onDemandSearchableSelect)
  return <Control {...control} />
}

export interface SelectProps
  extends Omit<SelectControlProps, 'id' | 'selected' | 'aria-required' | 'aria-describedby'> {
  id?: string
  label?: string
  value?: string | number | SelectOption | null
  required?: boolean
  message?: string
  hasError?: boolean
}

/** The browser's own drop-down, or one with a search field for who follows or marks what is typed. */
export const Select = ({
  id: givenId,
  label,
  value,
  required,
  message,
  hasError,
  ...others
}: SelectProps) => {
  const ownId = useId()
  const id = givenId ?? ownId
  const control = {
    ...others,
    id,
    selected: findOption(others.options, value),
    'aria-invalid': hasError,
    'aria-required': required,
    'aria-describedby': `${id}-message`,
  }
  const isSearchable = others.onInputChange || others.formatOptionLabel

  return (
    <div>
      {label && <FieldLabel htmlFor={id} text={label} required={required} />}
      {isSearchable ? <SearchableSelect {...control} /> : <NativeSelect {...control} />}
      <FieldMessage id={`${id}-message`} text={message} hasError={hasError} />
    </div>
  )
}
