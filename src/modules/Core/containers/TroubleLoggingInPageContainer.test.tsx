/*
 * Checks the form for people who cannot log in: its choice of region, its required fields, its
 * redirect for those with a session, and how long a draft is kept. Each test begins signed in, so
 * those that need the form remove the tokens first. The draft outlives the component, which is why
 * one test mounts it twice.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { fakeBackEnd, json } from '@/helpers/fetch/fakeBackEnd'
import { appHistory } from '@/helpers/navigation/appHistory'
import { renderWithStore } from '@/helpers/store/renderWithStore'
import { store } from '@/helpers/store/store'
import { removeTokens } from '@/helpers/tokens/removeTokens'
import { session } from '@/helpers/tokens/session'
import { signInForTest } from '../helpers/signInForTest'
import TroubleLoggingInPageContainer from './TroubleLoggingInPageContainer'

/**
 * The code ends up in the store and the region code in `localStorage`, so the two differ here to
 * tell them apart.
 */
const geographies = [
  { code: 'AS', name: 'Asia', regionCode: 'as-1' },
  { code: 'EU', name: 'Europe', regionCode: 'eu-1' },
]

beforeEach(async () => {
  await signInForTest()
  appHistory.replace('/access/trouble_logging_in')
})

const open = () => renderWithStore(<TroubleLoggingInPageContainer />)

test('the form, opened by its address, starts with the region of the device and says what is missing', async () => {
  removeTokens()
  const calls = fakeBackEnd({
    'GET /v2/geolocations': json({ geolocationCode: 'EU', geolocations: geographies }),
  })
  await open()
  const region = page.getByLabelText('country or region')
  // Preselected from the `geolocationCode` of the answer, before the user has chosen anything.
  await expect.element(region).toHaveDisplayValue('Europe')
  await region.selectOptions('Asia')
  expect(store.getState().Core.context.currentGeoCode).toBe('AS')
  expect(localStorage.getItem('currentRegionCode')).toBe('as-1')

  await page.getByRole('button', { name: 'Submit' }).click()
  for (const name of ['Mobile phone', 'Company', 'Comment']) {
    const field = page.getByLabelText(name)
    await expect.element(field).toHaveAccessibleDescription(new RegExp(`^${name} is required`))
  }
  // The one call is the fetching of the regions; the incomplete form was not sent.
  expect(calls).toHaveLength(1)
})

test('where no region can be chosen, the form does without', async () => {
  removeTokens()
  // Empties the list in the store, so that no regions from an earlier test are offered.
  store.dispatch({ type: 'GEOGRAPHIES_RETURNED', geographiesList: [] })
  // This region has a name but no codes, so it cannot be offered, and the field is left out.
  fakeBackEnd({ 'GET /v2/geolocations': json({ geolocations: [{ name: 'Europe' }] }) })
  await open()
  await expect.element(page.getByLabelText('Company')).toBeVisible()
  expect(page.getByLabelText('country or region').query()).toBeNull()
})

test('who is logged in is in no trouble', async () => {
  const calls = fakeBackEnd({})
  await open()
  await vi.waitFor(() => expect(appHistory.location.pathname).toBe('/'))
  // The redirect comes before the regions are asked for.
  expect(calls).toEqual([])
})

// Each case gives what happens between the two visits and the comment expected afterwards. 600,000
// ms are the ten minutes after which the draft has expired.
test.for([
  ['stays on the way back to the login', () => {}, 'I get no mail'],
  ['is gone after ten minutes', () => vi.setSystemTime(Date.now() + 600_000), ''],
  ['is gone when somebody signs in', () => session.end(), ''],
] as const)('what was written %s', async ([, pass, text]) => {
  removeTokens()
  fakeBackEnd({ 'GET /v2/geolocations': json({ geolocations: geographies }) })
  const first = await open()
  await page.getByLabelText('Comment').fill('I get no mail')
  await first.unmount()
  // Fakes the date alone; the timers stay real, because the waiting assertions depend on them.
  vi.useFakeTimers({ toFake: ['Date'] })
  pass()
  await open()
  await expect.element(page.getByLabelText('Comment')).toHaveValue(text)
  vi.useRealTimers()
})
