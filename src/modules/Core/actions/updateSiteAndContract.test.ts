/*
 * Follows a user to their first site: the choice is sent, the context is asked for until it names
 * the new site, and the token is renewed last. The timeouts are faked, so the pauses between the
 * attempts cost no time.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { fakeBackEnd, status } from '@/helpers/fetch/fakeBackEnd'
import { store } from '@/helpers/store/store'
import { signInForTest } from '../helpers/signInForTest'
import { updateSiteAndContract } from './updateSiteAndContract'

beforeEach(signInForTest)

const answerContext = (siteId: string) => ({
  contactId: 'ada',
  site: { id: siteId, name: siteId },
  theme: null,
  preferredLanguage: { id: 'english' },
})

test.for<[what: string, namedSites: string[]]>([
  ['the back end names the new site at once', ['new']],
  ['the back end takes a moment', ['old', 'new']],
])('a first site brings its services and a new token, when %s', async ([, namedSites]) => {
  // An iterator, so each context call uses up one name: with "old" and "new" the first answer
  // still has the old site and the second the new one.
  const sites = namedSites.values()
  const calls = fakeBackEnd({
    'POST /v4/users/activesite': status(204),
    'GET /v2/user/context': () => Response.json(answerContext(sites.next().value ?? '')),
  })
  vi.useFakeTimers({ toFake: ['setTimeout'] })
  const hasEnded = vi.fn()
  // Not awaited, since it may be waiting for a timeout that passes only in the loop below.
  store.dispatch(updateSiteAndContract({ siteId: 'new' })).then(hasEnded)
  await vi.waitFor(async () => {
    await vi.advanceTimersByTimeAsync(2000)
    expect(hasEnded).toHaveBeenCalled()
  })
  vi.useRealTimers()
  expect(store.getState().Core.context.site?.id).toBe('new')
  const names = calls.map(({ name }) => name)
  // One call for each name: asking must stop as soon as the new site is there.
  expect(names.filter(name => name === 'GET /v2/user/context')).toHaveLength(namedSites.length)
  expect(names.at(-1)).toBe('POST /v2/oauth/token')
})
