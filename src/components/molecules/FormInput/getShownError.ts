import type { FieldValues, UseControllerReturn } from 'react-hook-form'

/** Nobody is told off about a field that they have not come to yet. */
export const getShownError = <Values extends FieldValues>({
  fieldState,
  formState,
}: Pick<UseControllerReturn<Values>, 'fieldState' | 'formState'>) =>
  fieldState.isDirty || formState.isSubmitted ? fieldState.error : undefined
