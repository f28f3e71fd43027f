import { expect, test } from 'vitest'
import type { SitesAction } from '../types/SitesAction'
import { sitesReducer } from './sitesReducer'

const run = (...actions: SitesAction[]) =>
  actions.reduce<ReturnType<typeof sitesReducer> | undefined>(sitesReducer, undefined)

test('remembers the last four sites, each one once', () => {
  const leave = (id: string): SitesAction => ({
    type: 'ADD_LAST_VISITED_SITE',
    site: { id, name: id },
  })
  const state = run(...['A', 'B', 'C', 'A', 'D', 'E'].map(leave))
  expect(state?.visited.map(({ id }) => id)).toEqual(['E', 'D', 'A', 'C'])
})

test('the sites of a user who has signed out are not those of the next one', () => {
  const answer: SitesAction = {
    type: 'SITE_FETCHING_SUCCESS',
    sites: [{ id: 'camp', name: 'Camp' }],
  }
  expect(run({ type: 'SITES_FETCHING' }, answer)?.list).toHaveLength(1)
  expect(run(answer)?.list).toEqual([])
})
