/*
 * Checks how a sign-in is stored, judged by its expiry and read back. Each test starts with an
 * empty localStorage and a clock that moves only when told to, so expiries can be compared to the
 * millisecond. Tokens go in through saveTokens, and isLoggedIn and getTokenPayload then read what
 * it has stored.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { fakeToken } from './fakeToken'
import { getTokenPayload } from './getTokenPayload'
import { isLoggedIn } from './isLoggedIn'
import { saveTokens } from './saveTokens'

beforeEach(() => {
  vi.useFakeTimers({ now: 1_700_000_000_000 })
  localStorage.clear()
})

test.for<[what: string, length: number, exp: number | undefined]>([
  ['of 4000 characters is stored', 4000, 1_800_000_000],
  ['of 4001 characters signs out', 4001, 1_800_000_000],
  ['without expiry signs out', 400, undefined],
])('an access token %s', ([, length, exp]) => {
  // Padding brings the token to the exact length: 4000 characters is the most that saveTokens
  // accepts.
  const access_token = fakeToken(0, { exp }).padEnd(length, 'x')
  localStorage.setItem('refreshToken', 'old')
  const isStored = saveTokens({ access_token })
  const stored = { accessToken: access_token, accessTokenValidTill: '1800000000000' }
  // Spreading localStorage compares all its keys, so the old refresh token must be gone in each
  // case, even after a success that brings no new one.
  expect({ isStored, ...localStorage }).toEqual(
    length === 4000 ? { isStored: true, ...stored } : { isStored: false },
  )
})

test('a device without room for the whole sign-in keeps nothing of it', () => {
  const keep = Storage.prototype.setItem
  // The refresh token is written last, so this failure comes when access token and expiry are
  // already stored and have to be taken back.
  vi.spyOn(Storage.prototype, 'setItem').mockImplementation(function (this: Storage, key, text) {
    if (key === 'refreshToken') throw new DOMException('Full', 'QuotaExceededError')
    keep.call(this, key, text)
  })
  expect(saveTokens({ access_token: fakeToken(60), refresh_token: 'renew-me' })).toBe(false)
  expect({ ...localStorage }).toEqual({})
})

test('a sign-in holds until five seconds before its end, and for ever while offline', () => {
  expect(isLoggedIn()).toBe(false)
  // Ends 6000 ms from now. Less the margin of 5000 ms, it holds up to and including 1000 ms, and
  // no longer at 1001 ms.
  saveTokens({ access_token: fakeToken(6) })
  vi.advanceTimersByTime(1000)
  expect(isLoggedIn()).toBe(true)
  vi.advanceTimersByTime(1)
  expect(isLoggedIn()).toBe(false)
  vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false)
  expect(isLoggedIn()).toBe(true)
  localStorage.clear()
  expect(isLoggedIn()).toBe(false)
})

test('a token lives as long as it is said to, whatever the time is on the device', () => {
  // By its own claim the token ran out two hours ago; expires_in goes first.
  saveTokens({ access_token: fakeToken(-7200), expires_in: 60 })
  expect(isLoggedIn()).toBe(true)
  vi.advanceTimersByTime(60_000)
  expect(isLoggedIn()).toBe(false)
})

test('reads the claims of the stored token', () => {
  expect(getTokenPayload()).toEqual({ roles: [] })
  saveTokens({ access_token: fakeToken(60, { role: 'Guest' }) })
  expect(getTokenPayload()).toEqual({ roles: ['Guest'] })
  saveTokens({ access_token: fakeToken(60, { role: ['Zoë?>~~ÿÿÿ'], rsid: 's1' }) })
  // Makes sure that the sample has both characters in which base64url differs from base64, so that
  // decoding them is really tried.
  expect(localStorage.getItem('accessToken')).toMatch(/-.*_/)
  expect(getTokenPayload()).toEqual({ roles: ['Zoë?>~~ÿÿÿ'], registrationSiteId: 's1' })
})
