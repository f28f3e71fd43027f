/*
 * Builds the starting choices, one entry for each filter id.
 */
import type { FilterDefinition } from './FilterDefinition'
import type { Filtering } from './Filtering'

/**
 * A defaultValue wins over default options, and 0 is one too: it gives { "0": true }. A filter
 * with neither gets an empty entry, which still clears an older choice when merged over it.
 */
const getDefaultValues = ({ defaultValue, options = [] }: FilterDefinition) =>
  defaultValue === undefined
    ? options.filter(option => option.default).map(({ value }) => value)
    : [`${defaultValue}`]

/** How the filters stand at the start, and after a reset. */
export const getDefaultFiltering = (filters: FilterDefinition[]): Filtering =>
  Object.fromEntries(
    filters.map(filter => [
      filter.id,
      Object.fromEntries(getDefaultValues(filter).map(value => [value, true])),
    ]),
  )
