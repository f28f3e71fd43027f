/*
 * Exercises calls made by `createApiAction` from dispatch to result, with a real store and cache
 * but a fake back end, token refresh and logout. A test dispatches a call, then looks at three
 * things: the result, the requests that reached `backEnd`, and the actions that reached the
 * reducer. Storage, cache, store and fakes are shared by the tests, so they are set up anew before
 * each one. The cases go from plain calls through caching, timeouts and doubtful writes to renewed
 * sign-ins and a change of user or site.
 */
import { type InferOutput, object, string } from 'valibot'
import { beforeEach, expect, test, vi } from 'vitest'
import { listOf } from '@/helpers/answers/listOf'
import { AppCache } from '@/helpers/cache/AppCache'
import { nobody, provideFakeCore } from '@/helpers/core/provideFakeCore'
import { configureStore, store } from '@/helpers/store/store'
import type { AppAction } from '@/helpers/store/types'
import { telemetry } from '@/helpers/telemetry/telemetry'
import { fakeToken } from '@/helpers/tokens/fakeToken'
import { saveTokens } from '@/helpers/tokens/saveTokens'
import { session } from '@/helpers/tokens/session'
import { createApiAction } from './createApiAction'
import { mainApi } from './mainApi'

/**
 * The schema checks answers at run time and the type of the same name is derived from it, so the
 * two can't drift apart.
 */
const Contacts = object({ contacts: listOf(object({ name: string() })) })
type Contacts = InferOutput<typeof Contacts>

/**
 * Merges the actions of these tests into the app's own type, without which dispatching them would
 * not compile.
 */
declare module '@/helpers/store/types' {
  interface Actions {
    Sent:
      | { type: 'TEST_FETCHING' | 'TEST_FETCHED' }
      | ({ type: 'TEST_RETURNED'; siteId: string } & Contacts)
      | { type: 'TEST_BOOKING' | 'TEST_BOOKED'; roomId: string }
  }
}

const getContacts = createApiAction<{ siteId: string; top?: number }, Contacts>({
  argConfig: { siteId: { toQueryString: true }, top: { toQueryString: true } },
  preRequest: mainApi('GET', '/v2/site/contacts'),
  lockAction: { type: 'TEST_FETCHING' },
  releaseAction: { type: 'TEST_FETCHED' },
  answer: Contacts,
  then: {
    200: ({ contacts }, dispatch, { siteId }) =>
      dispatch({ type: 'TEST_RETURNED', siteId, contacts }),
    404: (_, dispatch) => dispatch({ type: 'TEST_FETCHED' }),
  },
})

const bookRoom = createApiAction<{ roomId: string; note: string }>({
  argConfig: {
    roomId: { toRoute: true },
    note: { toBody: true },
  },
  preRequest: mainApi('POST', '/v2/rooms/:roomId/book'),
  // Lock and release are made from the arguments, so both name the same room.
  lockAction: ({ roomId }) => ({ type: 'TEST_BOOKING', roomId }),
  releaseAction: ({ roomId }) => ({ type: 'TEST_BOOKED', roomId }),
  then: { 202: (_, dispatch, { roomId }) => dispatch({ type: 'TEST_BOOKED', roomId }) },
})

/**
 * Makes the default of `at` differ each time it is worked out, which the test of calls sent twice
 * relies on.
 */
let count = 0
const complain = createApiAction<{ text: string; at?: number }>({
  argConfig: { text: { toBody: true }, at: { toBody: true, defaultValue: () => count++ } },
  preRequest: mainApi('POST', '/v2/complaints'),
  then: {},
})

const contacts = [{ name: 'Ada' }]
/**
 * Records each action that the store passes on, and leaves the state as it is unless a test
 * replaces it.
 */
const reduce = vi.fn((state = nobody, _action: AppAction) => state)
const backEnd = vi.fn<(url: string, request: RequestInit) => Promise<Response>>()
const refreshAccessToken = vi.fn()
const logout = vi.fn()

const signIn = (secondsLeft: number) =>
  saveTokens({ access_token: fakeToken(secondsLeft), refresh_token: 'renew-me' })

/**
 * Stands in for the refresh and does its storage work before it resolves: 200 saves new tokens,
 * 400 and 401 remove the refresh token, and another status or none leaves both alone.
 */
const answerRefresh = (responseStatus?: number, secondsLeft = 3600) =>
  refreshAccessToken.mockReturnValue(async () => {
    if (responseStatus === 200) signIn(secondsLeft)
    if (responseStatus === 400 || responseStatus === 401) localStorage.removeItem('refreshToken')
    return { ok: responseStatus === 200, responseStatus }
  })

/**
 * Empties the record while reading it, so each use returns just the actions since the last one.
 */
const takeActions = () => reduce.mock.calls.splice(0).map(([, action]) => action)

beforeEach(async () => {
  localStorage.clear()
  await AppCache.flush()
  vi.spyOn(window, 'fetch').mockImplementation((url, request) =>
    backEnd(String(url), request ?? {}),
  )
  vi.spyOn(console, 'log').mockReturnValue()
  vi.spyOn(console, 'error').mockReturnValue()
  // The reset also drops one-time answers that an earlier test has left unused. The default builds
  // a new response for each request, as a body can be read only once.
  backEnd.mockReset().mockImplementation(async () => Response.json({ contacts }))
  logout.mockReset().mockReturnValue(async () => {})
  refreshAccessToken.mockReset()
  provideFakeCore({ coreReducer: reduce, refreshAccessToken, logout })
  configureStore()
  signIn(3600)
  // Throws away what the setup itself has dispatched, so that tests can compare the whole list.
  takeActions()
})

test('sends a call and hands its answer to the handler', async () => {
  const result = await store.dispatch(getContacts({ siteId: 'a&b', top: 0 }))
  expect(result).toMatchObject({ ok: true, responseStatus: 200, responseData: { contacts } })
  // The 0 is sent although it is falsy, and the `&` within the site is encoded, so it can't start
  // a new parameter.
  expect(backEnd.mock.calls[0]?.[0]).toBe(
    'https://gateway.example/api/mobile/v2/site/contacts?subscription-key=main-key&siteId=a%26b&top=0',
  )
  // No `TEST_FETCHED` follows: where a handler runs for a 200, its own action has to end the
  // loading state.
  expect(takeActions()).toEqual([
    { type: 'TEST_FETCHING' },
    { type: 'TEST_RETURNED', siteId: 'a&b', contacts },
  ])
})

test('answers a read that may be kept from the cache', async () => {
  await store.dispatch(getContacts({ siteId: 's' }))
  const result = await store.dispatch(getContacts({ siteId: 's' }))
  expect(result).toMatchObject({ ok: true, cached: true, responseData: { contacts } })
  expect(backEnd).toHaveBeenCalledTimes(1)
  // Two returned actions for one request: the handler also runs for an answer from the cache.
  expect(takeActions().filter(({ type }) => type === 'TEST_RETURNED')).toHaveLength(2)
})

test('keeps no answer that nobody handles', async () => {
  backEnd.mockImplementationOnce(async () => Response.json({}, { status: 203 }))
  // A kept 203 would come back in the second round. The 200 there shows that the back end was
  // asked again.
  for (const responseStatus of [203, 200]) {
    const result = await store.dispatch(getContacts({ siteId: 's' }))
    expect(result).toMatchObject({ ok: true, responseStatus })
  }
})

test('an answer that nobody could use is a failure, and the next try asks the back end', async () => {
  const trackException = vi.spyOn(telemetry, 'trackException')
  // The object has no `contacts`, so it fails the schema despite its status 200.
  backEnd.mockImplementationOnce(async () => Response.json({}))
  expect(await store.dispatch(getContacts({ siteId: 's' }))).toEqual({
    success: false,
    isUnusable: true,
  })
  expect(takeActions()).toEqual([{ type: 'TEST_FETCHING' }, { type: 'TEST_FETCHED' }])
  expect(trackException).toHaveBeenCalledOnce()
  const result = await store.dispatch(getContacts({ siteId: 's' }))
  expect(result).toMatchObject({ ok: true, responseData: { contacts } })
})

test('a back end that never answers is given up, sooner for a read than for a write', async () => {
  // Only these two timers are faked.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  // This back end settles through the abort signal alone, so a call that ends here was given up by
  // the caller.
  backEnd.mockImplementation(
    (_, { signal }) =>
      new Promise((_, reject) => signal?.addEventListener('abort', () => reject(signal.reason))),
  )
  const outcomes: string[] = []
  const follow = async (name: string, result: Promise<object>) => {
    expect(await result).toMatchObject({ success: false })
    outcomes.push(name)
  }
  const read = follow('read', store.dispatch(getContacts({ siteId: 's' })))
  const photo = 'x'.repeat(1_000_000)
  const write = follow('write', store.dispatch(bookRoom({ roomId: '1', note: photo })))
  await vi.waitFor(() => expect(backEnd).toHaveBeenCalledTimes(2))
  // The read has ended by 20 seconds. The write is still open at about 140 and has ended by about
  // 170.
  await vi.advanceTimersByTimeAsync(20_000)
  await read
  await vi.advanceTimersByTimeAsync(120_000)
  expect(outcomes).toEqual(['read'])
  await vi.advanceTimersByTimeAsync(30_000)
  await write
})

test('does nothing while the device is offline', async () => {
  vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false)
  // No action at all: the call stops before it sets its lock, so there is nothing to release.
  expect(await store.dispatch(getContacts({ siteId: 's' }))).toEqual({ ok: false })
  expect(takeActions()).toEqual([])
})

test('equal calls in flight share one request, other bodies get their own', async () => {
  backEnd.mockImplementation(async () => new Response(null, { status: 202 }))
  const book = (note: string) => store.dispatch(bookRoom({ roomId: '1/2', note }))
  const [first, same] = await Promise.all([book('chairs'), book('chairs'), book('beamer')])
  // Both callers get the very same result object, not just an equal one.
  expect(same).toBe(first)
  expect(backEnd.mock.calls.map(([url, { method, body }]) => [url, method, body])).toEqual(
    ['{"note":"chairs"}', '{"note":"beamer"}'].map(body => [
      'https://gateway.example/api/mobile/v2/rooms/1%2F2/book?subscription-key=main-key',
      'POST',
      body,
    ]),
  )
  // Sharing ends with the request. The same booking made later is sent anew, as the third request.
  await book('chairs')
  expect(backEnd).toHaveBeenCalledTimes(3)
})

test('what is sent twice while the sign-in is renewed goes out once', async () => {
  // The token has already run out, so both calls have to wait for the refresh before they can go
  // out.
  signIn(-1)
  answerRefresh(200)
  await Promise.all([1, 2].map(() => store.dispatch(complain({ text: 'Cold soup' }))))
  // Compared by a body built for each, the two would differ in `at`, say 0 and 1, and both would
  // be sent.
  expect(backEnd).toHaveBeenCalledOnce()
})

test.for<[what: string, answer: () => Promise<Response>, result: object]>([
  ['no answer', () => Promise.reject(new TypeError('Failed to fetch')), { success: false }],
  ['an unhandled status', async () => new Response(null, { status: 500 }), { ok: false }],
])('%s releases the lock that the call has set', async ([, answer, result]) => {
  backEnd.mockImplementation(answer)
  const outcome = await store.dispatch(bookRoom({ roomId: '1', note: '' }))
  expect(outcome).toMatchObject(result)
  expect(outcome).not.toHaveProperty('responseData')
  // Neither outcome has a handler here, so the release action has to free the room that the lock
  // action has taken.
  expect(takeActions()).toEqual([
    { type: 'TEST_BOOKING', roomId: '1' },
    { type: 'TEST_BOOKED', roomId: '1' },
  ])
})

const cut = () => Promise.reject(new TypeError('Failed to fetch'))
/**
 * The body is null because a response with status 204 may not have one.
 */
const answerWith = (status: number) => async () => new Response(null, { status })

// The flag marks writes of which the caller can't tell whether they took effect. A 504 or an
// unusable 200 leaves that open; a 422 is a clear refusal and a 204 a clear success, so neither
// sets it.
test.for<[what: string, answer: () => Promise<Response>, mayHaveArrived: true | undefined]>([
  ['whose answer is lost may have arrived', cut, true],
  ['with which the back end fails may have arrived', answerWith(504), true],
  ['whose answer is of no use may have arrived', answerWith(200), true],
  ['that is refused has not', answerWith(422), undefined],
  ['that is taken leaves no doubt', answerWith(204), undefined],
])('a write %s', async ([, answer, mayHaveArrived]) => {
  backEnd.mockImplementation(answer)
  const orderTaxi = createApiAction<object, Contacts>({
    argConfig: {},
    preRequest: mainApi('POST', '/v2/taxis'),
    answer: Contacts,
    then: { other: () => {} },
  })
  const result = await store.dispatch(orderTaxi())
  expect(result.mayHaveArrived).toBe(mayHaveArrived)
})

// A refusal can mean that an earlier try has already done the deed. After a lost answer, each
// later 400 therefore stays in doubt, until a success such as the 204 settles it.
test.for([
  ['after a try without an answer proves nothing', [cut, answerWith(400), answerWith(400)], true],
  ['proves no more on a full device', [cut, answerWith(400), answerWith(400)], true, true],
  ['of the first try holds, also for the next', [answerWith(400), answerWith(400)], undefined],
  ['after a success holds', [cut, answerWith(204), answerWith(400)], undefined],
] as const)('where something can be done only once, a refusal %s', async ([, ...details]) => {
  const [answers, unclear, isFull] = details
  const setItem = vi.spyOn(Storage.prototype, 'setItem')
  // Storage that refuses to write must not lose the doubt, so the result is the same as in the
  // first row.
  if (isFull) setItem.mockThrow(new DOMException('Full', 'QuotaExceededError'))
  const closeAccount = createApiAction({
    argConfig: {},
    preRequest: mainApi('POST', '/v2/closing'),
    // Names what can be done only once, so that separate dispatches count as tries at the same
    // thing.
    deed: () => 'closing',
    then: { other: () => {} },
  })
  const results = []
  // The tries run one after another, since each depends on what the ones before have left behind.
  for (const answer of answers) {
    backEnd.mockImplementation(answer)
    results.push(await store.dispatch(closeAccount()))
  }
  expect(results.at(-1)?.mayHaveArrived).toBe(unclear)
})

test('without the JSON that it announces, an answer is enough for a write, not for a read', async () => {
  const headers = { 'Content-Type': 'application/json' }
  // The read gets broken JSON, the write an empty text under a JSON header. The 202 alone tells
  // the write that it was taken, while the read has no data to hand on.
  backEnd.mockImplementation(async (_, { method }) =>
    method === 'GET' ? new Response('{', { headers }) : new Response('', { headers, status: 202 }),
  )
  const booking = await store.dispatch(bookRoom({ roomId: '1', note: '' }))
  expect(booking).toMatchObject({ ok: true, responseStatus: 202 })
  // Drops the actions of the booking, so that the last check sees those of the read alone.
  takeActions()
  expect(await store.dispatch(getContacts({ siteId: 's' }))).toMatchObject({ success: false })
  expect(takeActions()).toEqual([{ type: 'TEST_FETCHING' }, { type: 'TEST_FETCHED' }])
})

test('a read that brings nothing has failed, unless the call knows what that means', async () => {
  backEnd.mockImplementation(answerWith(204))
  const read = (then: object) => {
    const getTaxis = createApiAction<object, Contacts>({
      argConfig: {},
      preRequest: mainApi('GET', '/v2/taxis'),
      answer: Contacts,
      then: { other: () => {}, ...then },
    })
    return store.dispatch(getTaxis())
  }
  // The catch-all `other` is not enough to make an empty answer to a read a success; a handler for
  // 204 itself is.
  expect(await read({})).toMatchObject({ success: false })
  expect(await read({ 204: () => {} })).toMatchObject({ ok: true })
})

test('the login page of a hotel is no answer, also to a write', async () => {
  const headers = { 'Content-Type': 'text/html; charset=utf-8' }
  // The page comes with status 200, as a network's login page does, so the status can't give it
  // away.
  backEnd.mockImplementation(async () => new Response('<h1>Welcome</h1>', { headers }))
  expect(await store.dispatch(bookRoom({ roomId: '1', note: '' }))).toMatchObject({
    success: false,
  })
  // The HTML header alone doesn't spoil an answer: this one has no content and the 202 that the
  // booking handles.
  backEnd.mockImplementation(async () => new Response('', { headers, status: 202 }))
  expect(await store.dispatch(bookRoom({ roomId: '1', note: '' }))).toMatchObject({ ok: true })
})

test('reports a handled failure without the query', async () => {
  const trackException = vi.spyOn(telemetry, 'trackException')
  backEnd.mockImplementation(async () => new Response(null, { status: 404, statusText: 'Gone' }))
  expect(await store.dispatch(getContacts({ siteId: 's' }))).toMatchObject({ ok: false })
  // The address ends before the `?`, which keeps the subscription key and the site out of the
  // report. A handler for 404 doesn't prevent the report.
  const stack = 'External call failed: https://gateway.example/api/mobile/v2/site/contacts'
  expect(trackException).toHaveBeenCalledExactlyOnceWith(
    { exception: expect.objectContaining({ stack }) },
    { requestMethod: 'GET', responseStatus: 404, responseStatusText: 'Gone' },
  )
})

test('renews an ending sign-in once for all calls, which then carry the new token', async () => {
  // Four seconds are left, so the token is still valid but too close to its end to be used.
  signIn(4)
  answerRefresh(200)
  const sites = ['a', 'b', 'c']
  const results = await Promise.all(sites.map(siteId => store.dispatch(getContacts({ siteId }))))
  expect(results.map(({ ok }) => ok)).toEqual([true, true, true])
  expect(refreshAccessToken).toHaveBeenCalledExactlyOnceWith({ refresh_token: 'renew-me' })
  const authorization = `Bearer ${localStorage.getItem('accessToken')}`
  for (const [, { headers }] of backEnd.mock.calls) {
    expect(new Headers(headers).get('Authorization')).toBe(authorization)
  }
  // Sharing the refresh doesn't merge the calls: each site still sets its own lock.
  expect(takeActions().filter(({ type }) => type === 'TEST_FETCHING')).toHaveLength(3)
})

// Only a 400 or 401 says that the sign-in itself is over. With the other outcomes the calls fail
// but the user stays signed in, so a later try may succeed.
test.for<[what: string, status: number | undefined, secondsLeft: number, logouts: number]>([
  ['a refused refresh signs out, once', 400, 0, 1],
  ['so does one that is not let in', 401, 0, 1],
  ['a failing back end does not', 503, 0, 0],
  ['nor does a missing answer', undefined, 0, 0],
  ['nor does a new token that is as good as over', 200, 4, 0],
])('%s', async ([, status, secondsLeft, logouts]) => {
  signIn(-1)
  answerRefresh(status, secondsLeft)
  const calls = [getContacts({ siteId: 'a' }), getContacts({ siteId: 'b' })]
  expect(await Promise.all(calls.map(store.dispatch))).toEqual([{ ok: false }, { ok: false }])
  // Two calls wait here, yet they share one refresh and, where it is refused, one logout.
  expect(refreshAccessToken).toHaveBeenCalledTimes(1)
  expect(logout).toHaveBeenCalledTimes(logouts)
  expect(backEnd).not.toHaveBeenCalled()
})

test.for([
  ['is renewed, and the call sent again', 'new', { ok: true }],
  ['is renewed no more than once', 'none', { ok: false, responseStatus: 401 }],
] as const)('a token that the back end refuses %s', async ([, taken, result]) => {
  const refused = localStorage.getItem('accessToken')
  // A lifetime other than the 3600 of the setup makes the new token differ from the refused one,
  // which `isNew` depends on.
  answerRefresh(200, 1800)
  backEnd.mockImplementation(async (_, { headers }) => {
    const isNew = new Headers(headers).get('Authorization') !== `Bearer ${refused}`
    return taken === 'new' && isNew
      ? Response.json({ contacts })
      : new Response(null, { status: 401 })
  })
  const calls = ['a', 'b'].map(siteId => store.dispatch(getContacts({ siteId })))
  expect(await Promise.all(calls)).toMatchObject([result, result])
  expect(refreshAccessToken).toHaveBeenCalledOnce()
  // Two calls with two tries each, in both rows: after a second 401 a call gives up and returns
  // it.
  expect(backEnd).toHaveBeenCalledTimes(4)
})

test('what is refused after its user has left is not sent again by the next one', async () => {
  const refuse = answerWith(401)
  answerRefresh(200)
  backEnd
    .mockImplementationOnce(() => {
      // The user changes while the booking is under way, so its 401 arrives in the session of the
      // next user.
      session.end()
      signIn(1800)
      return refuse()
    })
    .mockImplementationOnce(refuse)
  // Not awaited: the test only waits until the booking has reached the back end, then starts the
  // read of the next user.
  store.dispatch(bookRoom({ roomId: '1', note: '' }))
  await expect.poll(() => backEnd).toHaveBeenCalled()
  // This one waits for a new token behind the other.
  expect(await store.dispatch(getContacts({ siteId: 's' }))).toMatchObject({ ok: true })
  // A booking sent again would show as a second POST. The two GETs are the refused read and its
  // repeat with the renewed token.
  expect(backEnd.mock.calls.map(([, { method }]) => method)).toEqual(['POST', 'GET', 'GET'])
})

test('what was asked for at a site that the user has left is asked for again, and not kept', async () => {
  const goTo = (id: string) => {
    reduce.mockImplementation(() => ({ ...nobody, context: { site: { id }, theme: null } }))
    // Any action would do: it makes the store run the reducer, which now returns the new site.
    store.dispatch({ type: 'TEST_FETCHED' })
  }
  goTo('campus')
  // The site changes before the answer is there, so `Campus` belongs to a place that the user has
  // left.
  backEnd.mockImplementationOnce(async () => {
    goTo('camp')
    return Response.json({ contacts: [{ name: 'Campus' }] })
  })
  // The first round gets the contacts of the repeated request, the second gets them from the
  // cache. Had the first answer been kept, `Campus` would turn up here.
  for (const cached of [undefined, true]) {
    const result = await store.dispatch(getContacts({ siteId: 's' }))
    expect(result).toMatchObject({ responseData: { contacts } })
    expect(result.cached).toBe(cached)
  }
  expect(backEnd).toHaveBeenCalledTimes(2)
})

test('a call that needs a token is not sent without one', async () => {
  localStorage.clear()
  // The result is empty, without even the `ok: false` that a call gets while offline.
  expect(await store.dispatch(getContacts({ siteId: 's' }))).toEqual({})
  expect(backEnd).not.toHaveBeenCalled()
})
