import { beforeEach, expect, test, vi } from 'vitest'
import { fakeBackEnd, json, status } from '@/helpers/fetch/fakeBackEnd'
import { store } from '@/helpers/store/store'
import { fakeToken } from '@/helpers/tokens/fakeToken'
import { getRefreshToken } from '@/helpers/tokens/getRefreshToken'
import { isLoggedIn } from '@/helpers/tokens/isLoggedIn'
import { getUserContext } from '../api/getUserContext'
import { signInForTest } from '../helpers/signInForTest'
import { login } from './login'
import { logout } from './logout'
import { refreshAccessToken } from './refreshAccessToken'

beforeEach(signInForTest)

const tokens = () => ({ access_token: fakeToken(3600), refresh_token: 'new' })
const userContext = {
  contactId: 'ada',
  firstName: 'Ada',
  site: { id: 'campus', name: 'Campus' },
  theme: { id: 'river', name: 'River' },
  preferredLanguage: { id: 'german', languageCode: 'de-DE' },
}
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
  expect(calls[0]?.body).toBe(
    'username=grace%40site.example&password=a%20b&client_id=test-client&grant_type=password',
  )
  expect(calls[0]?.headers.has('ocp-apim-subscription-key')).toBe(false)
  expect(calls[2]?.query.siteId).toBe('campus')
  expect(calls[5]?.body).toEqual({ preferredLanguageCode: 'fr-FR' })
  const { context, user } = store.getState().Core
  expect(context).toMatchObject({ currentGeoCode: 'EU', site: { id: 'campus' }, theme: {} })
  expect(user).toMatchObject({ firstName: 'Ada', username: 'grace@site.example' })
})

test.for([
  ['the next user finds nothing of one whose sign-in ran out', false, 0],
  ['a guest who gets an account goes on with what they have begun', true, 1],
] as const)('%s', async ([, isGuest, left]) => {
  store.dispatch({ type: 'LOGGED_IN', username: 'before', isGuest })
  store.injectReducer('Sample', (state = 0, { type }) => (type === 'COUNT' ? 1 : state))
  store.dispatch({ type: 'COUNT' })
  fakeBackEnd(backEnd)
  await store.dispatch(login(credentials))
  expect(store.getState().Sample).toBe(left)
})

test('without usable tokens nobody is signed in', async () => {
  const calls = fakeBackEnd({ 'POST /v2/oauth/token': json({ access_token: 'a.e30.c' }) })
  const { ok } = await store.dispatch(login(credentials))
  expect(ok).toBeFalsy()
  expect(calls).toHaveLength(1)
  expect(isLoggedIn()).toBe(false)
  expect(store.getState().Core.user.username).toBe('ada@site.example')
})

test.for<[what: string, answer: () => Response, stored: string, kept: string | null]>([
  ['keeps new tokens', json(tokens()), 'renew-me', 'new'],
  ['forgets a refused refresh token', status(400), 'renew-me', null],
  ['but not one that came in the meantime', status(400), 'newer', 'newer'],
  ['keeps it when the back end fails', status(500), 'renew-me', 'renew-me'],
  ['signs nobody in who has logged out', json(tokens()), 'undefined', null],
])('a renewal %s', async ([, answer, stored, kept]) => {
  fakeBackEnd({ 'POST /v2/oauth/token': answer })
  localStorage.setItem('refreshToken', stored)
  await store.dispatch(refreshAccessToken({ refresh_token: 'renew-me' }))
  expect(getRefreshToken()).toBe(kept)
})

test('what a user has asked for does not arrive after the logout', async () => {
  let answer = () => {}
  fakeBackEnd({
    'GET /v2/user/context': ({ signal }) =>
      new Promise((resolve, reject) => {
        signal?.addEventListener('abort', () => reject(signal.reason))
        answer = () => resolve(Response.json(userContext))
      }),
  })
  const running = store.dispatch(getUserContext())
  await vi.waitFor(() => expect(fetch).toHaveBeenCalled())
  await store.dispatch(logout())
  answer()
  expect((await running).ok).toBeFalsy()
  expect(store.getState().Core.user.firstName).toBeUndefined()
})

test('a logout leaves nothing of the user, but the language', async () => {
  fakeBackEnd(backEnd)
  store.dispatch({ type: 'APPLY_LANGUAGE', code: 'fr-FR', isUserSelected: true })
  await store.dispatch(logout())
  expect(isLoggedIn()).toBe(false)
  expect(store.getState().Core.user.username).toBeNull()
  expect(store.getState().Shared.language.currentLanguageCode).toBe('fr-FR')
})
