/**
 * What is chosen in each filter, by the filter's id and the option's value. A calendar's value is a
 * day ("2023-02-10"), a slider's its number.
 */
export type Filtering = Record<string, Record<string, boolean>>

export const getSelectedValues = (filtering: Filtering, filterId: string) =>
  Object.entries(filtering[filterId] ?? {})
    .filter(([, isSelected]) => isSelected)
    .map(([value]) => value)
