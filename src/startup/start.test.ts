/*
 * Runs the whole start in a real browser, with only the back end faked, and looks at the page, the
 * store and the kept entries. Each test first lays down what an earlier visit would have left:
 * tokens through signIn, answers through keepUser, other entries directly in localState. Then it
 * calls start, which reads all this once, so the order matters. The root is shared so that the app
 * is unmounted after each test.
 */
import { clear, get, set } from 'idb-keyval'
import type { Root } from 'react-dom/client'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { provideCore } from '@/helpers/core/coreServices'
import { fakeBackEnd, status } from '@/helpers/fetch/fakeBackEnd'
import { appHistory } from '@/helpers/navigation/appHistory'
import { localState } from '@/helpers/persistence/localState'
import { untilStateIsKept } from '@/helpers/persistence/untilStateIsKept'
import { store } from '@/helpers/store/store'
import { telemetry } from '@/helpers/telemetry/telemetry'
import { fakeToken } from '@/helpers/tokens/fakeToken'
import { saveTokens } from '@/helpers/tokens/saveTokens'
import { logout } from '@/modules/Core/actions/logout'
import { refreshAccessToken } from '@/modules/Core/actions/refreshAccessToken'
import { coreReducer } from '@/modules/Core/reducers/coreReducer'
import { defaultState } from '@/modules/Core/reducers/defaultState'
import { start } from './start'

const site = { id: 'campus', name: 'River Campus' }
const theme = { id: 'sun', name: 'Sun', settings: [{ key: 'mainColor', value: '#aa5500' }] }
const contract = { id: '7', name: 'River' }

/**
 * The version decides how much comes back: with the current one the data are used as they are,
 * with another one little more than the user name survives.
 */
const keepUser = (version: string) => {
  const data = {
    access: { termsOfUseToAcknowledge: false, privacyPolicyToAcknowledge: false },
    context: { site, theme },
    user: { ...defaultState.user, username: 'Ada@site.example', contactId: 'ada', contract },
  }
  return set('Core', { version, userId: 'ada@site.example', data }, localState)
}

let root: Root | undefined

beforeEach(async () => {
  localStorage.clear()
  sessionStorage.clear()
  await clear(localState)
  document.body.innerHTML = '<div id="root"></div>'
  // Has to precede start, which configures the store.
  provideCore({ coreReducer, refreshAccessToken, logout, getImage: vi.fn() })
  appHistory.replace('/')
})
afterEach(() => {
  // A test may have unmounted its last root itself; doing so again has no effect.
  root?.unmount()
})

/**
 * A negative number makes a token that has already expired, so that it has to be renewed.
 */
const signIn = (secondsLeft: number) =>
  saveTokens({ access_token: fakeToken(secondsLeft), refresh_token: 'renew-me' })
const refresh = 'POST /v2/oauth/token'
const getContext = 'GET /v2/user/context'

test.for<[who: string, secondsLeft: number, call: string]>([
  ['who has signed in', 3600, getContext],
  ['whose sign-in has to be renewed', -60, refresh],
])("somebody %s sees their site, also when the back end can't answer", async ([, ...visit]) => {
  // The first element of each row only completes the test's title.
  const [secondsLeft, call] = visit
  signIn(secondsLeft)
  await keepUser('0.3')
  const calls = fakeBackEnd({}, status(503))
  root = await start()
  await expect.element(page.getByText('River Campus').first()).toBeVisible()
  // The colour comes from the kept theme: its mainColor is put back before the first drawing,
  // without an answer from the back end.
  expect(document.documentElement.style.getPropertyValue('--color-primary')).toBe('#aa5500')
  await expect.poll(() => document.title).toBe('River Campus – Pirex')
  await expect.poll(() => calls.map(({ name }) => name)).toContain(call)
})

// Three failed starts in a row, each recovering without the kept answers. The user's name and the
// chosen language survive all of them, while the cart depends on whether the reason repeats
// itself.
test('after a failed start the next one does without kept answers, and reports why', async () => {
  const report = vi.spyOn(telemetry, 'trackException').mockReturnValue()
  const language = { currentLanguageCode: 'de-DE', isUserSelected: true }
  const cart = { version: '', userId: 'ada@site.example', data: { cart: {} } }
  signIn(3600)
  await keepUser('0.3')
  localStorage.setItem('userEmail', 'ada@site.example')
  await set('own_Shop', cart, localState)
  await set('own_Shared', { version: '', userId: null, data: { language } }, localState)
  fakeBackEnd({})

  // The cart outlasts the first failure and a second one with another reason. When "no menu" comes
  // twice in succession, the cart is given up too, as it may be the cause.
  const failures = [
    { reason: 'TypeError: no list', kept: cart },
    { reason: 'TypeError: no menu', kept: cart },
    { reason: 'TypeError: no menu', kept: undefined },
  ]
  for (const { reason, kept } of failures) {
    // Stands for the failure of the start before; it must be set ahead of start, which asks for
    // the reason first.
    sessionStorage.setItem('failedStart', reason)
    root = await start()
    await expect.element(page.getByRole('main').getByRole('button').first()).toBeVisible()
    // The name may come from the kept entry as "Ada@…" or from localStorage as "ada@…", so its
    // case is left open. The empty site shows that the kept answers were not used.
    expect(store.getState().Core).toMatchObject({
      user: { username: expect.stringMatching(/^ada@/i) },
      context: { site: null },
    })
    expect(store.getState().Shared.language).toEqual(language)
    expect(await get('own_Shop', localState)).toEqual(kept)
    root.unmount()
  }
  expect(String(report.mock.calls[0]?.[0].exception)).toContain('TypeError: no list')
})

test('a refused renewal ends at the login page, and nothing of the user is left', async () => {
  signIn(-60)
  await keepUser('0.3')
  fakeBackEnd({ [refresh]: status(400) })
  root = await start()
  await expect.element(page.getByLabelText('Email address')).toBeVisible()
  expect(store.getState().Core.user.contactId).toBeUndefined()
  // The entry is removed some time after the state has changed; reading it at once could still
  // find it.
  await untilStateIsKept()
  expect(await get('Core', localState)).toBeUndefined()
})

test('somebody whose data are of an older version is read anew, and can leave when that fails', async () => {
  signIn(3600)
  await keepUser('0.2')
  const calls = fakeBackEnd({})
  root = await start()
  await page.getByRole('button', { name: 'Log out' }).click()
  // Of the older entry, restoreCore takes over no site, contract or contact, so the context is the
  // first thing asked for.
  expect(calls[0]?.name).toBe(getContext)
  await expect.element(page.getByLabelText('Email address')).toBeVisible()
})

// The optional third element is a language chosen earlier. In all three cases no usable choice is
// found, and the "fr" of the device leads to "fr-FR".
test.for([
  ['the first page of all', false],
  ['a page for somebody of whom the browser has kept only the sign-in', true],
  ['a page for somebody whose language is no longer offered', false, 'keys'],
] as const)('%s speaks the language of the device', async ([, isSignedIn, chosen]) => {
  vi.spyOn(navigator, 'language', 'get').mockReturnValue('fr')
  if (isSignedIn) signIn(3600)
  if (chosen) {
    const language = { currentLanguageCode: chosen, isUserSelected: true }
    await set('own_Shared', { version: '', userId: null, data: { language } }, localState)
  }
  fakeBackEnd({})
  root = await start()
  await expect.poll(() => document.documentElement.lang).toBe('fr-FR')
})

// The guess made when the storage fails must not replace the better choice that is still kept
// there.
test('a language that could not be read in time is there at the next visit', async () => {
  vi.spyOn(navigator, 'language', 'get').mockReturnValue('fr')
  const language = { currentLanguageCode: 'de-DE', isUserSelected: true }
  const entry = { version: '', userId: null, data: { language } }
  signIn(3600)
  await set('own_Shared', entry, localState)
  fakeBackEnd({})
  // Set up after the entry is written, as from here on every transaction throws and start finds
  // nothing.
  const storage = vi.spyOn(IDBDatabase.prototype, 'transaction').mockImplementation(() => {
    throw new DOMException('Busy')
  })
  root = await start()
  // Storage works again from here, so a wrong write of the guess would reach it and show in the
  // last check.
  storage.mockRestore()
  // The running visit begins with the guess, while the kept entry still says "de-DE".
  expect(store.getState().Shared.language.currentLanguageCode).toBe('fr-FR')
  await untilStateIsKept()
  expect(await get('own_Shared', localState)).toEqual(entry)
})
