/*
 * Tests the Fitbit module in a browser against a fake back end: the way to the consent page, the
 * return from it with a code, and the logging of a dish with a token that is out of date or
 * refused. The tables of cases override single answers of the shared set, and the checks look at
 * the page, the store and the recorded requests. The store is shared by the tests, so those about
 * logging first put in the link they need.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { openModule } from '@/components/gallery/openModule'
import { browserDevice } from '@/helpers/device/browserDevice'
import { provideDevice } from '@/helpers/device/device'
import { fakeBackEnd, json, status } from '@/helpers/fetch/fakeBackEnd'
import { appHistory } from '@/helpers/navigation/appHistory'
import { store } from '@/helpers/store/store'
import { logFood } from '../actions/logFood'
import { codeVerifierKey } from '../config'
import { heldItem } from '../helpers/heldItem'
import Fitbit from './Fitbit'

/**
 * The scopes stand in another order than in FITBIT_SCOPE, and the link must still be accepted.
 */
const tokens = {
  access_token: 'new',
  expires_in: 28_800,
  refresh_token: 'next',
  user_id: 'ada',
  scope: 'profile nutrition',
}
/**
 * The case in which all goes well; a case spreads its own answers over these, so the later one
 * wins.
 */
const answers = {
  'POST /oauth2/token': json(tokens),
  'GET /1/user/-/profile.json': json({ user: { fullName: 'Ada' } }),
  'POST /1/user/-/foods.json': json({ food: { foodId: 7 } }),
  'POST /1/user/-/foods/log.json': json({}),
}
/**
 * With expiresAt 0 the token has run out, so logFood has to renew it before anything else.
 */
const old = { accessToken: 'old', expiresAt: 0, refreshToken: 'once', userId: 'ada', fullName: 'A' }
/**
 * The calories end in a space on purpose: the request is expected to carry '300'.
 */
const soup = {
  food: { name: 'Soup', description: '', nutritionFacts: [{ id: 'calories', value: '300 ' }] },
  moment: '3',
  day: '2027-01-31',
}
const readForm = (body: unknown) => Object.fromEntries(new URLSearchParams(String(body)))

// What one test leaves in localStorage must not reach the next.
beforeEach(() => localStorage.clear())

test('on a phone the system opens the consent page, because only it follows the link back', async () => {
  const openSystemView = vi.fn()
  provideDevice({ ...browserDevice, isNative: true, openSystemView })
  await openModule(Fitbit, '/fitbit')
  await page.getByRole('button', { name: 'Connect' }).click()
  await vi.waitFor(() => expect(openSystemView).toHaveBeenCalled())
  const { searchParams } = new URL(openSystemView.mock.lastCall?.[0])
  // An exact match, so an additional parameter fails too. A SHA-256 hash has 32 bytes, which make
  // 43 characters of base64url without padding.
  expect(Object.fromEntries(searchParams)).toEqual({
    client_id: '',
    response_type: 'code',
    code_challenge: expect.stringMatching(/^[\w-]{43}$/),
    code_challenge_method: 'S256',
    scope: 'nutrition profile',
  })
  // The device is shared as well: the tests that follow expect the browser's.
  provideDevice(browserDevice)
})

test.for([
  ['all is granted', {}, 'You are now connected to Fitbit as Ada'],
  ['a part is refused', { 'POST /oauth2/token': json({ ...tokens, scope: 'nutrition' }) }, 'wrong'],
  ['nobody can be named', { 'GET /1/user/-/profile.json': status(500) }, 'wrong'],
] as const)('after the consent, where %s', async ([, others, text]) => {
  const calls = fakeBackEnd({ ...answers, ...others })
  await openModule(Fitbit, '/fitbit')
  // Stands for the visit to the consent page; without a kept verifier the code would be dropped
  // and no token asked for.
  heldItem.keep(codeVerifierKey, 'mine')
  appHistory.push('/fitbit?code=a%2Bb')
  await expect.element(page.getByText(text)).toBeVisible()
  // The code has to be gone from the address whether or not the link succeeds.
  expect(appHistory.location.search).toBe('')
  expect(readForm(calls[0]?.body)).toMatchObject({ code: 'a+b', code_verifier: 'mine' })
  // No authorization header may go along with the request for a token.
  expect([...(calls[0]?.headers.keys() ?? [])]).toEqual(['content-type'])
})

test.for([
  [
    'a new token is used, and kept without a name',
    { 'GET /1/user/-/profile.json': status(500) },
    { ok: true },
    'new',
  ],
  ['a refusal ends the link', { 'POST /oauth2/token': status(400) }, {}, ''],
  ['a failure leaves the link alone', { 'POST /oauth2/token': status(503) }, {}, 'old'],
  [
    'a dish that is refused is not logged',
    { 'POST /1/user/-/foods/log.json': status(400) },
    {},
    'new',
  ],
  [
    'a dish without an answer may be logged',
    { 'POST /1/user/-/foods/log.json': status(502) },
    { mayHaveArrived: true },
    'new',
  ],
] as const)('with an old token: %s', async ([, others, result, accessToken]) => {
  const calls = fakeBackEnd({ ...answers, ...others })
  await openModule(Fitbit, '/fitbit')
  // Shows that the module is up and starts without a link, before the test puts one into the
  // store.
  await expect.element(page.getByRole('button', { name: 'Connect' })).toBeVisible()
  store.dispatch({ type: 'PERSIST_FITBIT_TOKEN', link: old })
  await expect(store.dispatch(logFood(soup))).resolves.toEqual(result)
  expect(store.getState().Fitbit?.accessToken).toBe(accessToken)
  // The first request is the renewal, with the old refresh token.
  expect(readForm(calls[0]?.body)).toMatchObject({ refresh_token: 'once' })
  const food = calls.find(({ name }) => name === 'POST /1/user/-/foods.json')
  // Where the renewal fails, no food is created and there is nothing to check.
  if (food) expect(food.query).toEqual({ calories: '300' })
})

test.for([
  ['is renewed', {}, { ok: true }, 'new'],
  ['ends the link where its owner has ended it', { 'POST /oauth2/token': status(400) }, {}, ''],
] as const)(
  'a token that is refused before its time %s',
  async ([, others, result, accessToken]) => {
    // Used up in order: the first attempt gets 401, the one after the renewal succeeds, and a
    // third would get 500.
    const foods = [status(401), answers['POST /1/user/-/foods.json']]
    fakeBackEnd({
      ...answers,
      'POST /1/user/-/foods.json': () => (foods.shift() ?? status(500))(),
      ...others,
    })
    await openModule(Fitbit, '/fitbit')
    await expect.element(page.getByRole('button', { name: 'Connect' })).toBeVisible()
    // A minute ahead of the clock, so that only the 401 can set off the renewal.
    store.dispatch({
      type: 'PERSIST_FITBIT_TOKEN',
      link: { ...old, expiresAt: Date.now() + 60_000 },
    })
    await expect(store.dispatch(logFood(soup))).resolves.toEqual(result)
    expect(store.getState().Fitbit?.accessToken).toBe(accessToken)
  },
)
