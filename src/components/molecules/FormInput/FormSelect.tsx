import { useEffect, useEffectEvent } from 'react'
import { type FieldPath, type FieldValues, useController } from 'react-hook-form'
import { Select, type SelectProps } from '@/components/atoms/Select/Select'
import { findOption, type SelectOption } from '@/components/atoms/Select/SelectOption'
import type { FormFieldProps } from './FormFieldProps'
import { getShownError } from './getShownError'

type FormSelectProps<Values extends FieldValues, Name extends FieldPath<Values>> = FormFieldProps<
  Values,
  Name
> &
  Omit<SelectProps, 'value' | 'name'>

export const FormSelect = <Values extends FieldValues, Name extends FieldPath<Values>>({
  control,
  name,
  rules,
  onChange,
  ...select
}: FormSelectProps<Values, Name>) => {
  const { field, ...state } = useController({ control, name, rules })
  const error = getShownError(state)
  const selected = findOption(select.options, field.value)

  const choose = (option: SelectOption) => {
    field.onChange(option.value)
    onChange?.(option)
  }
  // The page hears of every option that the field comes to have, also of the one that it starts with.
  const report = useEffectEvent(() => selected && choose(selected))
  // biome-ignore lint/correctness/useExhaustiveDependencies: the value says whether it is another option.
  useEffect(() => {
    report()
  }, [selected?.value])

  return (
    <Select
      {...select}
      name={name}
      required={Boolean(rules?.required)}
      value={selected}
      hasError={Boolean(error)}
      message={error?.message}
      onChange={choose}
      onBlur={field.onBlur}
      inputRef={field.ref}
    />
  )
}
