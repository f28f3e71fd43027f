/*
 * Lets a filter narrow its options by the current choices, and falls back to all its options, or
 * an empty list.
 */
import type { FilterDefinition } from './FilterDefinition'
import type { Filtering } from './Filtering'

export const getApplicableFilterOptions = (
  { getApplicableOptions, options = [] }: FilterDefinition,
  filtering: Filtering,
) => getApplicableOptions?.(filtering, options) ?? options
