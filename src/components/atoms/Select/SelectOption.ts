export interface SelectOption {
  value: string
  label: string
  disabled?: boolean
  className?: string
}

/** Gives the option of a value; a whole option stands for itself, even if it is not in the list. */
export const findOption = (
  options: SelectOption[],
  value?: string | number | SelectOption | null,
) => (typeof value === 'object' ? value : options.find(option => option.value === `${value}`))
