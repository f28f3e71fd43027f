/*
 * Plays through the life of a sign-in: login, renewal of tokens, deletion of the account, and
 * logout. The tests start with somebody signed in, dispatch the real actions, and look at the
 * recorded calls, the stored tokens and the store. The later ones let the calls of two users
 * overlap, by holding an answer back or by changing the stored tokens, and check that nothing of
 * one user reaches the other.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { fakeBackEnd, json, status } from '@/helpers/fetch/fakeBackEnd'
import { store } from '@/helpers/store/store'
import { fakeToken } from '@/helpers/tokens/fakeToken'
import { getRefreshToken } from '@/helpers/tokens/getRefreshToken'
import { isLoggedIn } from '@/helpers/tokens/isLoggedIn'
import { saveTokens } from '@/helpers/tokens/saveTokens'
import { sessionEnd } from '@/helpers/tokens/sessionEnd'
import { takeTurn } from '@/helpers/turns/takeTurn'
import { getUserContext } from '../api/getUserContext'
import { updateUserContext } from '../api/updateUserContext'
import { signInForTest } from '../helpers/signInForTest'
import { convertGuestToRegisteredUsers } from './convertGuestToRegisteredUsers'
import { deleteAccount } from './deleteAccount'
import { getIdpAccessToken } from './getIdpAccessToken'
import { login } from './login'
import { loginWithPassword } from './loginWithPassword'
import { logout } from './logout'
import { refreshAccessToken } from './refreshAccessToken'

beforeEach(signInForTest)

/**
 * The refresh token differs from the "renew-me" that tests store beforehand, so it shows whether
 * an answer has been stored.
 */
const tokens = () => ({ access_token: fakeToken(3600), refresh_token: 'new' })
const userContext = {
  contactId: 'ada',
  firstName: 'Ada',
  site: { id: 'campus', name: 'Campus' },
  theme: { id: 'river', name: 'River' },
  preferredLanguage: { id: 'german', languageCode: 'de-DE' },
}
/**
 * The order of the keys matters: the first test takes it for the order in which a login sends its
 * calls.
 */
const backEnd = {
  'POST /v2/oauth/token': json(tokens()),
  'GET /v2/user/context': json(userContext),
  'GET /v2/site/availableservices': json({ availableServices: [] }),
  'GET /v2/notification/inapplist': json([]),
  'GET /v2/user/theme': json({ id: 'river', name: 'River', settings: [] }),
  'POST /v2/user/context': status(202),
}
const credentials = { username: 'grace@site.example', psw: 'a b', geoCode: 'EU' }

test('a login loads, one after the other, what the first page needs', async () => {
  const calls = fakeBackEnd(backEnd)
  const { ok } = await store.dispatch(login({ ...credentials, currentLanguageCode: 'fr-FR' }))
  expect(ok).toBe(true)
  expect(calls.map(({ name }) => name)).toEqual(Object.keys(backEnd))
  // The body is a form, not JSON, so it is compared as text: "@" becomes %40 and the blank in the
  // password %20.
  expect(calls[0]?.body).toBe(
    'username=grace%40site.example&password=a%20b&client_id=test-client&grant_type=password',
  )
  expect(calls[0]?.headers.has('ocp-apim-subscription-key')).toBe(false)
  // The site is known only from the answer to the call before, which is why these calls cannot go
  // out side by side.
  expect(calls[2]?.query.siteId).toBe('campus')
  // The context names German while the app speaks French, so the login ends by telling the back
  // end the language of the app.
  expect(calls[5]?.body).toEqual({ preferredLanguageCode: 'fr-FR' })
  const { context, user } = store.getState().Core
  // The empty theme matches an object with any content: it only has to be there.
  expect(context).toMatchObject({ currentGeoCode: 'EU', site: { id: 'campus' }, theme: {} })
  expect(user).toMatchObject({ firstName: 'Ada', username: 'grace@site.example' })
})

// Both cases type the same password, with a blank at its end. They differ in what the back end
// knows, so a login that sent just one of the two forms would fail in one of them.
test.for([
  ['was kept without the blank that was typed at its end', 'Welcome-1'],
  ['ends with a blank', 'Welcome-1 '],
])('who has a password that %s gets in', async ([, known]) => {
  // URLSearchParams turns %20 back into a blank, so the end of the password is compared as it was
  // typed.
  const isKnown = (body: unknown) => new URLSearchParams(String(body)).get('password') === known
  fakeBackEnd({
    ...backEnd,
    'POST /v2/oauth/token': ({ body }) => (isKnown(body) ? json(tokens()) : status(400))(),
  })
  expect(await store.dispatch(loginWithPassword('grace', 'Welcome-1 '))).toMatchObject({ ok: true })
})

test.for([
  ['the next user finds nothing of one whose sign-in ran out', false, 0],
  ['a guest who gets an account goes on with what they have begun', true, 1],
] as const)('%s', async ([, isGuest, left]) => {
  store.dispatch({ type: 'LOGGED_IN', username: 'before', isGuest })
  // Stands for the state of some other module: 0 at first and 1 after COUNT. Finding 0 after the
  // login means that the state was dropped, 1 that it was kept.
  store.injectReducer('Sample', (state = 0, { type }) => (type === 'COUNT' ? 1 : state))
  store.dispatch({ type: 'COUNT' })
  fakeBackEnd(backEnd)
  await store.dispatch(login(credentials))
  expect(store.getState().Sample).toBe(left)
})

test.for([
  ['a user is asked back', false],
  ['a guest, who has no login, is not', true],
] as const)('after a sign-in that the back end has ended, %s', async ([, isGuest]) => {
  store.dispatch({ type: 'LOGGED_IN', username: 'before', isGuest })
  await store.dispatch(logout({ isRefused: true }))
  // Only somebody with a login can be asked to sign in again, so a guest's session must not count
  // as ended by itself.
  expect(sessionEnd.isByItself()).toBe(!isGuest)
})

test.for([
  ['may have ended the sign-in', 'an hour', 1, true],
  ['has not, as the account is still there', 'two days', 48, false],
] as const)('a deletion without an answer %s %s later', async ([, , hours, isByDeletion]) => {
  // Only the date is faked: the hours pass at once, while timers go on as usual.
  vi.useFakeTimers({ toFake: ['Date'] })
  // A 504 leaves open whether the account was deleted.
  fakeBackEnd({ ...backEnd, 'DELETE /v2/user/deleteuser': status(504) })
  await store.dispatch(deleteAccount())
  vi.advanceTimersByTime(hours * 3_600_000)
  // Made after the clock was moved, this token still has its 3600 s, so the next call goes out
  // without a renewal.
  saveTokens({ access_token: fakeToken(3600), refresh_token: 'renew-me' })
  // The context is answered in both cases. After 48 hours that proves the account is still there;
  // after one hour a later end of the sign-in may still come from the deletion.
  await store.dispatch(getUserContext())
  await store.dispatch(logout({ isRefused: true }))
  expect(sessionEnd.isByDeletion()).toBe(isByDeletion)
})

test('without usable tokens nobody is signed in', async () => {
  // The answer has the status 200 but lacks a refresh token, so success cannot be judged by the
  // status alone.
  const calls = fakeBackEnd({ 'POST /v2/oauth/token': json({ access_token: 'a.e30.c' }) })
  const { ok } = await store.dispatch(login(credentials))
  expect(ok).toBeFalsy()
  // The login stops after the token call: no context is asked for.
  expect(calls).toHaveLength(1)
  expect(isLoggedIn()).toBe(false)
  expect(store.getState().Core.user.username).toBe('ada@site.example')
})

// The third value is the refresh token in the storage when the answer comes, the last one what
// must be there afterwards. The renewal itself is sent with "renew-me" in all cases.
test.for<[what: string, answer: () => Response, stored: string, kept: string | null]>([
  ['keeps new tokens', json(tokens()), 'renew-me', 'new'],
  ['forgets a refused refresh token', status(400), 'renew-me', null],
  ['but not one that came in the meantime', status(400), 'newer', 'newer'],
  ['keeps it when the back end fails', status(500), 'renew-me', 'renew-me'],
  ['signs nobody in who has logged out', json(tokens()), 'undefined', null],
])('a renewal %s', async ([, answer, stored, kept]) => {
  fakeBackEnd({ 'POST /v2/oauth/token': answer })
  // Setting this before the dispatch does for a change during the call, since the handlers compare
  // the stored token only once the answer is there. The text "undefined" counts as no token.
  localStorage.setItem('refreshToken', stored)
  await store.dispatch(refreshAccessToken({ refresh_token: 'renew-me' }))
  expect(getRefreshToken()).toBe(kept)
})

const guest = { email: 'gus@site.example', firstName: 'Gus', lastName: 'Holm', password: 'a' }

test.for([
  ['delete their account', () => deleteAccount()],
  ['register', () => convertGuestToRegisteredUsers(guest)],
] as const)('somebody whose token has run out can still %s', async ([, act]) => {
  // The token ran out a second ago, so two calls are expected: the renewal, then the deed itself.
  saveTokens({ access_token: fakeToken(-1), refresh_token: 'renew-me' })
  // Neither deed has an entry in the table, so both get the fallback 202.
  const calls = fakeBackEnd(backEnd, status(202))
  expect(await store.dispatch(act())).toMatchObject({ ok: true })
  expect(calls).toHaveLength(2)
  const token = `Bearer ${localStorage.getItem('accessToken')}`
  // The second call must carry the token that the renewal has just stored, not the old one.
  expect(calls[1]?.headers.get('Authorization')).toBe(token)
})

/** A back end that answers the first call of a kind only when the test says so. */
const holdBack = (name: string, answer: () => Response) => {
  // Replaced at once, as a promise runs its executor while it is being made; what is returned
  // below is the real resolve.
  let answerNow = () => {}
  const untilNow = new Promise<void>(resolve => {
    answerNow = resolve
  })
  const others: Record<string, () => Response> = backEnd
  let isFirst = true
  const calls = fakeBackEnd({
    ...backEnd,
    // The flag falls before the wait, so a second call is answered at once even while the first
    // still hangs. A name that the usual table lacks gets the same answer later on too.
    [name]: async () => {
      if (!isFirst) return (others[name] ?? answer)()
      isFirst = false
      await untilNow
      return answer()
    },
  })
  return { calls, answerNow }
}

// The last value is how often the former user's text may have been sent: once if the logout came
// after the request, not at all if it was still waiting for a token.
test.for<[what: string, secondsLeft: number, held: string, answer: () => Response, sent: number]>([
  ['has left, is not heard of', 3600, 'POST /v2/user/context', status(202), 1],
  ['is refused late, is not sent again', 3600, 'POST /v2/user/context', status(401), 1],
  ['waits for a new token, is not sent', -1, 'POST /v2/oauth/token', json(tokens()), 0],
])('after a logout, what somebody has written and %s', async ([, secondsLeft, held, ...rest]) => {
  const [answer, sent] = rest
  const { calls, answerNow } = holdBack(held, answer)
  saveTokens({ access_token: fakeToken(secondsLeft), refresh_token: 'renew-me' })
  const hear = vi.fn()
  // Not awaited, as it hangs until answerNow is called.
  store.dispatch(updateUserContext({ mobile: "Ada's" })).then(hear)
  // Makes sure that the held call is under way, so that the logout falls between request and
  // answer.
  await vi.waitFor(() => expect(calls.map(({ name }) => name)).toContain(held))

  await store.dispatch(logout())
  await store.dispatch(login(credentials))
  // By now the next user is signed in, so the late answer meets their tokens and their store.
  answerNow()
  // All of the former user's that could still come has come by then.
  await takeTurn('renewal', async () => {})
  await store.dispatch(updateUserContext({ mobile: "Grace's" }))
  expect(hear).not.toHaveBeenCalled()
  // The first name is Ada for the next user as well, because the context has one fixed answer. It
  // is the mobile that tells the two apart.
  expect(store.getState().Core.user).toMatchObject({ firstName: 'Ada', mobile: "Grace's" })
  // Calls without a body give undefined here, hence the question mark.
  const written = calls.filter(({ body }) => JSON.stringify(body)?.includes("Ada's"))
  expect(written).toHaveLength(sent)
})

test('a sign-in that ends after that of the next user changes nothing', async () => {
  const late = { ...tokens(), refresh_token: 'late' }
  const { calls, answerNow } = holdBack('POST /v2/identity/token', json(late))
  // Left hanging on purpose: this sign-in starts first but is answered last.
  store.dispatch(getIdpAccessToken({ type: 'SAML', username: 'late@site.example' }))
  await vi.waitFor(() => expect(calls).toHaveLength(1))
  await store.dispatch(login(credentials))
  answerNow()
  // A whole further call gives the late answer time to do its harm before the checks.
  await store.dispatch(getUserContext())
  expect(getRefreshToken()).toBe('new')
  expect(store.getState().Core.user.username).toBe('grace@site.example')
})

test('with the token of somebody who has signed in in another window, nothing is sent', async () => {
  const calls = fakeBackEnd(backEnd)
  await store.dispatch(login(credentials))
  const count = calls.length
  // Does what a sign-in in another window would do: the storage names another owner, while the
  // store of this window still has the former user.
  localStorage.setItem('tokenOwner', 'ada@site.example')
  // The token that has run out is tried too, as it must not lead to a renewal in the other user's
  // name.
  for (const secondsLeft of [3600, -1]) {
    saveTokens({ access_token: fakeToken(secondsLeft), refresh_token: 'of-ada' })
    expect(await store.dispatch(updateUserContext({ mobile: '1' }))).toEqual({ ok: false })
  }
  expect(calls).toHaveLength(count)
})

test('a logout leaves nothing of the user, but the language', async () => {
  fakeBackEnd(backEnd)
  // Set to something that can be recognised after the logout, so that keeping the language is not
  // mistaken for a default.
  store.dispatch({ type: 'APPLY_LANGUAGE', code: 'fr-FR', isUserSelected: true })
  await store.dispatch(logout())
  expect(isLoggedIn()).toBe(false)
  expect(store.getState().Core.user.username).toBeNull()
  expect(store.getState().Shared.language.currentLanguageCode).toBe('fr-FR')
})
