/*
 * Plays visits through the reducer and checks their order.
 */
import { expect, test } from 'vitest'
import type { SitesAction } from '../types/SitesAction'
import { sitesReducer } from './sitesReducer'

/**
 * Begins with undefined, so that the reducer supplies its own initial state.
 */
const run = (...actions: SitesAction[]) =>
  actions.reduce<ReturnType<typeof sitesReducer> | undefined>(sitesReducer, undefined)

test('remembers the last four sites, each one once', () => {
  const leave = (id: string): SitesAction => ({
    type: 'ADD_LAST_VISITED_SITE',
    site: { id, name: id },
  })
  // After C the state is C, B, A. The second A makes it A, C, B; D goes in front, and E pushes B
  // out.
  const state = run(...['A', 'B', 'C', 'A', 'D', 'E'].map(leave))
  expect(state?.visited.map(({ id }) => id)).toEqual(['E', 'D', 'A', 'C'])
})
