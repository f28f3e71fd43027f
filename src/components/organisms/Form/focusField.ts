/** Leads to a field by its id, or to the first choice of a question that has several. */
export const focusField = (id: string) => {
  const field = document.getElementById(id)
  const target = field?.querySelector('input') ?? field
  target?.focus()
}
