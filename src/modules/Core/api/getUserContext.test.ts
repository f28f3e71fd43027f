import { expect, test, vi } from 'vitest'
import { fakeBackEnd } from '@/helpers/fetch/fakeBackEnd'
import { store } from '@/helpers/store/store'
import { signInForTest } from '../helpers/signInForTest'
import { userContext } from '../mockResponse/userContext'
import { getUserContext } from './getUserContext'
import { returnUserContext } from './returnUserContext'

test('an answer that comes late does not bring back a site that the user has left', async () => {
  await signInForTest()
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
  calls.splice(0)
  const reading = store.dispatch(getUserContext({ siteId: 'campus' }))
  await vi.waitFor(() => expect(calls).toHaveLength(1))
  await goTo('camp')
  answer()
  await reading
  expect(store.getState().Core.context.site?.id).toBe('camp')
})
