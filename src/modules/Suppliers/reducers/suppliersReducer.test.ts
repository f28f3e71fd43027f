/*
 * Plays short series of actions through the reducer and checks which site it ends at, and whether
 * that site has a map.
 */
import { expect, test } from 'vitest'
import type { SuppliersAction } from '../types/SuppliersAction'
import { suppliersReducer } from './suppliersReducer'

const map = { latitude: 1, longitude: 2, suppliers: [] }
const ask = (siteId: string): SuppliersAction => ({ type: 'FETCHING_SUPPLIERS_STARTED', siteId })
const answer = (siteId: string): SuppliersAction => ({
  type: 'SUPPLIERS_FETCHING_FINISHED',
  siteId,
  siteSuppliers: map,
})

// Each series ends at site "b"; only the one where "b" itself was answered may keep a map.
test.for<[what: string, actions: SuppliersAction[], hasMap: boolean]>([
  ['a late answer for a former site', [ask('a'), ask('b'), answer('a')], false],
  ['another question for the same site', [ask('b'), answer('b'), ask('b')], true],
  ['a question for another site', [ask('a'), answer('a'), ask('b')], false],
])('after %s', ([, actions, hasMap]) => {
  const state = actions.reduce(suppliersReducer, {})
  // Spreading false adds nothing, so the key is then absent.
  expect(state).toEqual({ siteId: 'b', ...(hasMap && { siteSuppliers: map }) })
})
