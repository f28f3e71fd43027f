/** Starts each field with the value that is known, even an empty one, else with its default. */
export const getFormDefaultValues = <Field extends string, Value>(
  fields: Partial<Record<Field, { defaultValue: Value }>>,
  values: Partial<Record<string, Value>>,
) =>
  Object.fromEntries(
    Object.entries<{ defaultValue: Value } | undefined>(fields).map(([name, field]) => [
      name,
      Object.hasOwn(values, name) ? values[name] : field?.defaultValue,
    ]),
  ) as Record<Field, Value>
