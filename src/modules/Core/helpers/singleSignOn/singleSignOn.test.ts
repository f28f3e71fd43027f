import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { browserDevice } from '@/helpers/device/browserDevice'
import { provideDevice } from '@/helpers/device/device'
import type { BrowserListeners } from '@/helpers/device/types'
import { fakeBackEnd, status } from '@/helpers/fetch/fakeBackEnd'
import { appHistory } from '@/helpers/navigation/appHistory'
import { store } from '@/helpers/store/store'
import { parseQueryString } from '@/helpers/tokens/parseQueryString'
import { signInForTest } from '../signInForTest'
import { expectedReturn } from './expectedReturn'
import { getUserIdentity } from './getUserIdentity'
import { invokeSSORedirect } from './invokeSSORedirect'
import { isSSOUser } from './isSSOUser'

beforeEach(signInForTest)

const username = 'user+x@site.example'
const signInPage = 'https://idp.example/sign-in?client=1'

afterEach(() => provideDevice(browserDevice))

test('a phone shows the provider until it sends the user back', async () => {
  const calls = fakeBackEnd({ 'POST /v2/identity/userregioncode': status(200) })
  let listeners: BrowserListeners = {}
  const closeInAppBrowser = vi.fn(async () => {})
  const openInAppBrowser = vi.fn(async (_: string, given: BrowserListeners = {}) => {
    listeners = given
  })
  provideDevice({ ...browserDevice, openInAppBrowser, closeInAppBrowser })
  const push = vi.spyOn(appHistory, 'push').mockReturnValue()

  await store.dispatch(invokeSSORedirect('javascript:alert(1)', username, 'EU'))
  expect(openInAppBrowser).not.toHaveBeenCalled()

  await store.dispatch(invokeSSORedirect(signInPage, username, 'EU'))
  expect(openInAppBrowser).toHaveBeenCalledExactlyOnceWith(signInPage, expect.anything())
  listeners.loadstart?.('https://idp.example/password')
  expect(push).not.toHaveBeenCalled()

  listeners.loadstart?.('https://app.example/token-idp?code=1')
  expect(closeInAppBrowser).toHaveBeenCalledOnce()
  const [path = '', query = ''] = push.mock.calls[0]?.[0].split('?') ?? []
  expect([path, parseQueryString(query)]).toEqual(['/access/idp', { username, geocode: 'EU' }])
  expect(calls.at(-1)?.body).toEqual({
    username,
    regionCode: 'EU',
    callbackUrl: `https://app.example${path}?${query}`,
  })
  expect(expectedReturn.take(username)).toBe(true)
})

test('only who has left for the provider may come back, once and soon', () => {
  vi.useFakeTimers({ toFake: ['Date'] })
  expectedReturn.remember('ada')
  expect(expectedReturn.take('grace')).toBe(false)
  expect(expectedReturn.take('ada')).toBe(false)
  expectedReturn.remember('ada')
  vi.setSystemTime(Date.now() + 31 * 60_000)
  expect(expectedReturn.take('ada')).toBe(false)
  vi.useRealTimers()
})

test('knows the users of an identity provider', async () => {
  fakeBackEnd({
    'GET /v2/identity/context': ({ query }) =>
      query.username === 'ada' ? Response.json({ provider: 'Nelts' }) : Response.json({}),
  })
  expect(isSSOUser(await store.dispatch(getUserIdentity('ada')))).toBe(true)
  expect(isSSOUser(await store.dispatch(getUserIdentity('grace')))).toBe(false)
  fakeBackEnd({})
  expect(await store.dispatch(getUserIdentity('ada'))).toBeNull()
})
