/*
 * Checks when the notification list is fetched anew after a notification has been closed. Both
 * tests dispatch the real actions to the shared store and read the calls that the fake back end
 * has recorded. The first moves a faked clock by hand, the second changes the site instead.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { fakeBackEnd, json, status } from '@/helpers/fetch/fakeBackEnd'
import { store } from '@/helpers/store/store'
import { returnUserContext } from '../api/returnUserContext'
import { signInForTest } from '../helpers/signInForTest'
import { userContext } from '../mockResponse/userContext'
import { closeNotification } from './closeNotification'
import { getNotifications } from './getNotifications'

beforeEach(signInForTest)

const list = 'GET /v2/notification/inapplist'
const close = 'POST /v2/notification/close'

test('after a closing, the list is asked for again only when it has settled', async () => {
  const calls = fakeBackEnd({ [list]: json([{ id: 'c' }]), [close]: status(202) })
  // Date is faked together with the timeouts, so that both show the same time when the clock is
  // moved.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] })

  await store.dispatch(closeNotification({ notificationId: 'a' }))
  await vi.advanceTimersByTimeAsync(5000)
  await store.dispatch(closeNotification({ notificationId: 'b' }))
  // This is 34 s after the first closing but 29 s after the second. Nothing is asked for yet, so
  // the wait counts from the latest closing and ends at 30 s.
  await vi.advanceTimersByTimeAsync(29_000)
  await store.dispatch(getNotifications())
  expect(calls.map(({ body }) => body)).toEqual([{ notificationId: 'a' }, { notificationId: 'b' }])

  await vi.advanceTimersByTimeAsync(1000)
  await vi.waitFor(() => expect(store.getState().Core.notifications).toMatchObject([{ id: 'c' }]))
  // The two closings are skipped. The match also checks the length, so the list must have been
  // asked for exactly once.
  expect(calls.slice(2)).toMatchObject([{ name: list, query: { flushcache: '1' } }])
})

test('after a closing at one site, those of the next one are asked for at once', async () => {
  const calls = fakeBackEnd({ [list]: json([{ id: 'c' }]), [close]: status(202) })
  const goTo = (id: string) =>
    store.dispatch(returnUserContext({ ...userContext, site: { id, name: id } }))
  await goTo('campus')
  await store.dispatch(closeNotification({ notificationId: 'c' }))
  // Empties the record, so that a list call made for the first site cannot pass for one of the
  // second.
  calls.splice(0)
  await goTo('camp')
  expect(calls.map(({ name }) => name)).toContain(list)
  expect(store.getState().Core.notifications).toMatchObject([{ id: 'c' }])
})
