/*
 * Runs a table of cases through countActiveModalFilters, with one slider and one filter with
 * options, to pin down which choices count as a change from the start.
 */
import { expect, test } from 'vitest'
import { countActiveModalFilters } from './countActiveModalFilters'
import type { FilterDefinition } from './FilterDefinition'
import { FilterDisplayType } from './FilterDisplayType'

/**
 * The type demands apply, but counting doesn't call it.
 */
const apply = () => []
const range: FilterDefinition = {
  id: 'id',
  displayType: FilterDisplayType.RANGE,
  defaultValue: 2000,
  apply,
}
const options: FilterDefinition = {
  id: 'id',
  options: [
    { value: 'all', label: 'All', default: true },
    ...['a', 'b'].map(value => ({ value, label: value })),
  ],
  apply,
}

test.each<[what: string, filter: FilterDefinition, chosen: string[], count: number]>([
  ['a slider that nobody moved', range, [], 0],
  ['a slider back at its start', range, ['2000'], 0],
  ['a moved slider', range, ['800'], 1],
  ['a slider at 0', range, ['0'], 1],
  ['options', options, ['a', 'b'], 2],
  ['a default option', options, ['all'], 0],
  ['an option that there is no more', options, ['c'], 0],
  ['a filter that is never counted', { ...options, excludeCount: true }, ['a'], 0],
])('%s', (_, filter, chosen, count) => {
  // Builds the stored shape: ['a', 'b'] becomes { a: true, b: true }, and no choice becomes an
  // empty entry.
  const entry = Object.fromEntries(chosen.map(value => [value, true]))
  // No filter here has the id "other", so its choice must not raise the count.
  expect(countActiveModalFilters([filter], { id: entry, other: { a: true } })).toBe(count)
})
