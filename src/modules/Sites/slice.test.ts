/*
 * Checks that a repeated visit moves a site forward and a fifth one drops the oldest.
 */
import { expect, test } from 'vitest'
import { sitesReducer } from './slice'

test('remembers the last four sites, each one once', () => {
  const leave = (state: ReturnType<typeof sitesReducer> | undefined, id: string) =>
    sitesReducer(state, { type: 'ADD_LAST_VISITED_SITE', site: { id, name: id } })
  // Seven letters would not matter more than these: B is the oldest when E comes.
  const state = ['A', 'B', 'C', 'A', 'D', 'E'].reduce(leave, undefined)
  expect(state?.visited.map(({ id }) => id)).toEqual(['E', 'D', 'A', 'C'])
})
