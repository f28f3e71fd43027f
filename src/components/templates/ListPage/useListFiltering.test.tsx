/*
 * Tests the filtering hook without a page: which items pass, and where the choice starts. The
 * filters are fakes that answer with fixed ids and record the values they are asked about.
 */
import { expect, test, vi } from 'vitest'
import { renderHook } from 'vitest-browser-react'
import type { FilterDefinition } from '@/components/organisms/Filters/FilterDefinition'
import { type ListFilterConfig, useListFiltering } from './useListFiltering'

const items = ['a', 'b', 'c'].map(id => ({ id }))

/**
 * `passing` is the answer whatever is chosen, so the tests read the chosen values from the calls
 * of `apply`.
 */
const createFilter = (
  id: string,
  passing: string[],
  defaults: string[] = [],
): FilterDefinition => ({
  id,
  options: ['x', 'y'].map(value => ({ value, label: value, default: defaults.includes(value) })),
  apply: vi.fn(() => passing),
})

const renderFiltering = (filter: ListFilterConfig) =>
  renderHook((props = { filter }) => useListFiltering({ items, ...props }), {
    initialProps: { filter },
  })

test('shows what every filter lets through', async () => {
  // Only "b" is in both answers; "z" belongs to no item and is passed over.
  const filters = [createFilter('one', ['c', 'b', 'z'], ['x']), createFilter('two', ['a', 'b'])]
  const { result } = await renderFiltering({ filters })
  expect(result.current.filterItems).toEqual([{ id: 'b' }])
  expect(filters[0]?.apply).toHaveBeenLastCalledWith(['x'])
  expect(filters[1]?.apply).toHaveBeenLastCalledWith([])
})

test('starts from what the page remembers, and anew with each new record', async () => {
  const filters = [createFilter('one', [], ['x']), createFilter('two', [], ['y'])]
  // Frozen, so that writing into the remembered choice would throw.
  const initialFiltering = Object.freeze({ one: { y: true } })
  const handleFilteringChange = vi.fn()
  const { result, act, rerender } = await renderFiltering({
    filters,
    initialFiltering,
    handleFilteringChange,
  })
  // The remembered choice replaces the default of "one" as a whole, and "two", of which nothing is
  // remembered, keeps its own.
  expect(result.current.filtering).toEqual({ one: { y: true }, two: { y: true } })

  await act(() => result.current.handleFilteringChange({ two: {} }))
  expect(handleFilteringChange).toHaveBeenCalledExactlyOnceWith({ two: {} })
  expect(result.current.filtering).toEqual({ two: {} })

  // The filters are the same, but the record around them is new and remembers nothing, so the
  // defaults are back.
  await rerender({ filter: { filters } })
  expect(result.current.filtering).toEqual({ one: { x: true }, two: { y: true } })
})
