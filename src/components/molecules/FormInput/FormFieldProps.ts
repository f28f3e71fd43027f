import type { FieldPath, FieldValues, UseControllerProps } from 'react-hook-form'

/** Binds a control to one field of a form. */
export type FormFieldProps<Values extends FieldValues, Name extends FieldPath<Values>> = Pick<
  UseControllerProps<Values, Name>,
  'control' | 'name' | 'rules'
>
