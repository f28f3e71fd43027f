/*
 * Plays the trip to an identity provider and back, with a fake back end and a fake phone. The
 * phone keeps the listeners that openProvider hands over, so a test can report an address as the
 * browser view would, and then look at the navigation, the request and the remembered departure.
 * Each test starts with a new signed-in store, and the browser device is put back afterwards.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { browserDevice } from '@/helpers/device/browserDevice'
import { provideDevice } from '@/helpers/device/device'
import type { BrowserListeners } from '@/helpers/device/types'
import { fakeBackEnd, status } from '@/helpers/fetch/fakeBackEnd'
import { appHistory } from '@/helpers/navigation/appHistory'
import { parseQueryString } from '@/helpers/navigation/parseQueryString'
import { store } from '@/helpers/store/store'
import { signInForTest } from '../signInForTest'
import { expectedReturn } from './expectedReturn'
import { getUserIdentity } from './getUserIdentity'
import { invokeSSORedirect } from './invokeSSORedirect'
import { isSSOUser } from './isSSOUser'
import { loginAtProvider } from './loginAtProvider'

beforeEach(signInForTest)

/**
 * The plus sign makes encoding matter: left bare in a query, it would be read back as a space.
 */
const username = 'user+x@site.example'
const signInPage = 'https://idp.example/sign-in?client=1'

afterEach(() => provideDevice(browserDevice))

/** A phone, whose browser view the test plays. */
const providePhone = () => {
  let listeners: BrowserListeners = {}
  const openInAppBrowser = vi.fn(async (_: string, given: BrowserListeners = {}) => {
    listeners = given
  })
  const closeInAppBrowser = vi.fn(async () => {})
  provideDevice({ ...browserDevice, isNative: true, openInAppBrowser, closeInAppBrowser })
  return { openInAppBrowser, closeInAppBrowser, getListeners: () => listeners }
}

const readAddress = (address = '') => {
  const [path, query = ''] = address.split('?')
  return [path, parseQueryString(query)]
}

// The two ways differ in the event they listen for, in how they navigate and in what they send.
// Their end addresses cover both matches of openProvider: "token-idp" anywhere, or the host and
// path of the return page at the start.
test.for([
  {
    from: 'the login page',
    open: (tokenUrl: string) => loginAtProvider({ username, geocode: 'EU', tokenUrl }),
    address: `${signInPage}&username=user%2Bx%40site.example`,
    event: 'loadstop',
    end: 'https://app.example/token-idp?code=1',
    leave: 'replace',
    sent: { isMobile: true },
  },
  {
    from: 'another page',
    open: (tokenUrl: string) => invokeSSORedirect(tokenUrl, username, 'EU'),
    address: signInPage,
    event: 'loadstart',
    end: 'https://app.example/access/idp?username=user',
    leave: 'push',
    sent: {},
  },
] as const)(
  'a phone shows the provider in front of $from until it sends the user back',
  async ({ open, address, event, end, leave, sent }) => {
    const calls = fakeBackEnd({ 'POST /v2/identity/userregioncode': status(200) })
    const { openInAppBrowser, closeInAppBrowser, getListeners } = providePhone()
    // Must come before open runs, which reads this method from appHistory to pass it on as
    // onReturn. The mock also keeps the test from really navigating.
    const go = vi.spyOn(appHistory, leave).mockReturnValue()

    // This is no external link, so both ways stop before they open anything.
    await store.dispatch<unknown>(open('javascript:alert(1)'))
    expect(openInAppBrowser).not.toHaveBeenCalled()

    await store.dispatch<unknown>(open(signInPage))
    expect(openInAppBrowser).toHaveBeenCalledExactlyOnceWith(address, expect.anything())
    // The return address stands only in the query here. openProvider compares the start of the
    // address, so the visit goes on.
    getListeners()[event]?.('https://idp.example/password?next=https://app.example/access/idp')
    expect(go).not.toHaveBeenCalled()

    getListeners()[event]?.(end)
    expect(closeInAppBrowser).toHaveBeenCalledOnce()
    const returnPath = go.mock.calls[0]?.[0]
    expect(readAddress(returnPath)).toEqual(['/access/idp', { username, geocode: 'EU' }])
    const callbackUrl = `https://app.example${returnPath}`
    // The callback address is the host plus the very path the app goes to afterwards, as both are
    // built by getSSOReturnUrl.
    expect(calls.at(-1)?.body).toEqual({ username, regionCode: 'EU', callbackUrl, ...sent })
    expect(expectedReturn.take(username)).toBe(true)
  },
)

test('the provider stays closed to a login that the back end refuses', async () => {
  fakeBackEnd({ 'POST /v2/identity/userregioncode': status(404) })
  const { openInAppBrowser } = providePhone()
  const user = { username, geocode: 'EU', tokenUrl: signInPage }
  expect(await store.dispatch(loginAtProvider(user))).toMatchObject({ responseStatus: 404 })
  expect(openInAppBrowser).not.toHaveBeenCalled()
  // A refusal returns before openProvider, which is what remembers the user.
  expect(expectedReturn.take(username)).toBe(false)
})

test('a login fails where the phone can’t show the provider', async () => {
  fakeBackEnd({ 'POST /v2/identity/userregioncode': status(200) })
  const { openInAppBrowser } = providePhone()
  // The back end consents, yet the rejected visit never yields true, so the 200 is dropped for a
  // bare failure.
  openInAppBrowser.mockRejectedValue(new Error('The window could not be opened'))
  const user = { username, geocode: 'EU', tokenUrl: signInPage }
  expect(await store.dispatch(loginAtProvider(user))).toEqual({ ok: false })
})

test('only who has left for the provider may come back, once and soon', () => {
  // Faking Date is enough, since expectedReturn compares timestamps and sets no timer.
  vi.useFakeTimers({ toFake: ['Date'] })
  expectedReturn.remember('ada')
  expect(expectedReturn.take('grace')).toBe(false)
  // The attempt for grace has removed the entry already, so even the right name comes too late.
  expect(expectedReturn.take('ada')).toBe(false)
  expectedReturn.remember('ada')
  // One minute past the 30 for which a departure counts.
  vi.setSystemTime(Date.now() + 31 * 60_000)
  expect(expectedReturn.take('ada')).toBe(false)
})

test('knows the users of an identity provider', async () => {
  fakeBackEnd({
    'GET /v2/identity/context': ({ query }) =>
      query.username === 'ada' ? Response.json({ provider: 'Nelts' }) : Response.json({}),
  })
  expect(isSSOUser(await store.dispatch(getUserIdentity('ada')))).toBe(true)
  // An answer without a provider is still an identity, just not one of an identity provider.
  expect(isSSOUser(await store.dispatch(getUserIdentity('grace')))).toBe(false)
  // With no route to answer, the lookup isn't ok and gives null, unlike the empty object that
  // grace gets.
  fakeBackEnd({})
  expect(await store.dispatch(getUserIdentity('ada'))).toBeNull()
})
