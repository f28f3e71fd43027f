/*
 * Tests the configured store as a whole: slices that are injected while it runs, timers that
 * actions end, and the shared state that outlives a reset. A slice called `Sample`, declared for
 * these tests alone, counts actions so that the order and number of reducer runs can be read from
 * it.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { nobody, provideFakeCore } from '@/helpers/core/provideFakeCore'
import { schedulers } from './schedulers'
import { sharedDefaultState } from './sharedReducer'
import { configureStore } from './store'

declare module './types' {
  interface RootState {
    /** Counts actions, for the tests of the store. */
    Sample?: number
  }
  interface Actions {
    Sample: { type: 'COUNT' }
  }
}

const countBy =
  (step: number) =>
  (state: number | undefined, { type }: { type: string }) =>
    type === 'COUNT' ? (state ?? 0) + step : (state ?? 0)

beforeEach(() => {
  localStorage.clear()
  provideFakeCore()
})
// The table belongs to the module, not to a store, so a timer left in it would reach the next
// test.
afterEach(() => schedulers.clear())

test('modules bring their slices while the app runs', () => {
  const store = configureStore()
  expect(store.getState()).toEqual({ Core: nobody, Shared: sharedDefaultState })
  store.injectReducer('Sample', countBy(1))
  // Injecting alone fills the slice, before anything is dispatched.
  expect(store.getState().Sample).toBe(0)
  store.dispatch({ type: 'COUNT' })
  store.injectReducer('Sample', countBy(10))
  store.dispatch({ type: 'COUNT' })
  // The second reducer takes the place of the first and goes on from its state: 1 + 10.
  expect(store.getState().Sample).toBe(11)
  store.ejectReducer('Sample')
  store.dispatch({ type: 'COUNT' })
  // The slice outlives the eject and still counts by ten: 11 + 10.
  expect(store.getState().Sample).toBe(21)
})

test('an action ends the timers that wait for it, before it is applied', () => {
  const store = configureStore()
  store.injectReducer('Sample', countBy(1))
  // Still 0 here, because timers are cleared before the reducers run.
  const clear = vi.fn(() => expect(store.getState().Sample).toBe(0))
  schedulers.set('poll', { shouldClear: ({ type }) => type === 'COUNT', clear })
  store.dispatch({ type: 'GEOGRAPHY_SET', geoCode: 'EU' })
  // The function itself ends no timer; the action it dispatches does.
  store.dispatch(dispatch => dispatch({ type: 'COUNT' }))
  expect(clear).toHaveBeenCalledOnce()
  expect(store.getState().Sample).toBe(1)
})

test('geographies and language belong to no user', () => {
  const store = configureStore({
    Shared: { ...sharedDefaultState, language: { currentLanguageCode: 'fr-FR' } },
  })
  const europe = { code: 'EU', name: 'Europe', regionCode: 'eu-1' }
  const chooseEurope = { type: 'GEOGRAPHY_SET', geoCode: 'EU' } as const
  store.dispatch(chooseEurope)
  // No geographies are known yet, so there is no region code to store.
  expect(localStorage.getItem('currentRegionCode')).toBeNull()
  store.dispatch({ type: 'GEOGRAPHIES_RETURNED', geographiesList: [europe], defaultGeoCode: 'EU' })
  const before = store.getState().Shared
  store.dispatch(chooseEurope)
  store.dispatch({ type: 'RESET_STATE' })
  expect(localStorage.getItem('currentRegionCode')).toBe('eu-1')
  // `toBe` asks for the very same object, not just an equal one.
  expect(store.getState().Shared).toBe(before)
  expect(before).toEqual({
    geographies: { list: [europe], defaultGeoCode: 'EU' },
    language: { currentLanguageCode: 'fr-FR' },
  })
})
