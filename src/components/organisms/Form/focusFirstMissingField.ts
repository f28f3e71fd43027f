/** Whoever reads that a field is missing wants to fill it next. */
export const focusFirstMissingField = () =>
  [...document.querySelectorAll<HTMLInputElement>('[aria-required="true"]')]
    .find(field => !field.value)
    ?.focus()
