/*
 * Runs the reading of the user context against a faked back end and then looks at what Core holds.
 * The cases are an answer overtaken by a change of site, a contract and site without ids, and
 * services that cannot be read.
 */
import { expect, test, vi } from 'vitest'
import { fakeBackEnd, json } from '@/helpers/fetch/fakeBackEnd'
import { store } from '@/helpers/store/store'
import { signInForTest } from '../helpers/signInForTest'
import { userContext } from '../mockResponse/userContext'
import { getUserContext } from './getUserContext'
import { returnUserContext } from './returnUserContext'

test('an answer that comes late does not bring back a site that the user has left', async () => {
  await signInForTest()
  // The promise below replaces this at once, as its executor runs synchronously; calling `answer`
  // then releases the held response.
  let answer = () => {}
  const isDue = new Promise<void>(resolve => {
    answer = resolve
  })
  const goTo = (id: string) =>
    store.dispatch(returnUserContext({ ...userContext, site: { id, name: id } }))
  const calls = fakeBackEnd({
    'GET /v2/user/context': async () => {
      await isDue
      return Response.json({ ...userContext, site: { id: 'campus', name: 'campus' } })
    },
  })
  await goTo('campus')
  // Forgets the calls that `goTo` itself caused, so that the one awaited below is the reading of
  // the context.
  calls.splice(0)
  const reading = store.dispatch(getUserContext({ siteId: 'campus' }))
  // The request has to be under way before the site changes, or the answer would not be late.
  await vi.waitFor(() => expect(calls).toHaveLength(1))
  await goTo('camp')
  // The answer names campus and the reading was begun for campus, but the active site is now camp:
  // `getUserContext` stops before it stores anything.
  answer()
  await reading
  expect(store.getState().Core.context.site?.id).toBe('camp')
})

test('whose contract or site has no id is still known, and has yet to choose one', async () => {
  await signInForTest()
  const nameless = { name: 'Campus' }
  const answer = { ...userContext, contract: nameless, site: nameless }
  fakeBackEnd({ 'GET /v2/user/context': json(answer) })
  await store.dispatch(getUserContext())
  expect(store.getState().Core).toMatchObject({
    user: { contactId: userContext.contactId, contract: null },
    access: { shouldSelectSiteContext: true },
  })
})

test('services that cannot be read stay as they were, but for those of another site', async () => {
  await signInForTest()
  const navigation = { name: 'FAQ', isEnabled: true, orderIndex: 0 }
  const getNames = async (answer: object, siteId: string) => {
    fakeBackEnd({ 'GET /v2/site/availableservices': json(answer) })
    const site = { id: siteId, name: siteId }
    await store.dispatch(returnUserContext({ ...userContext, site }))
    return store.getState().Core.services.list.map(({ name }) => name)
  }
  const availableServices = [{ id: '1', name: 'Faq', navigation }]
  // The order matters, as each line builds on the state left by the one before: campus gets its
  // services, a failed reading for campus keeps them, and a failed reading for camp drops them.
  expect(await getNames({ availableServices }, 'campus')).toContain('Faq')
  expect(await getNames({}, 'campus')).toContain('Faq')
  expect(await getNames({}, 'camp')).not.toContain('Faq')
})
