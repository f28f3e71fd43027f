const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype

const trim = (value: unknown): unknown => {
  if (typeof value === 'string') return value.trim()
  if (Array.isArray(value)) return value.map(trim)
  if (!isRecord(value)) return value
  return Object.fromEntries(Object.entries(value).map(([name, inner]) => [name, trim(inner)]))
}

/** A copy without the blanks around the texts, however deep they lie. */
export const trimFormValues = <Values extends object>(values: Values) => trim(values) as Values
