/*
 * Drives the login page as a user would, with a fake back end answering by method and path. The
 * default answers describe a user in Europe whose password is refused and whose email is not
 * registered; each test replaces what it is about. Covered are the choice of a region, the way to
 * the next page, the messages for refused calls and the move of old accounts during a login.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { renderWithStore } from '@/helpers/store/renderWithStore'
import '@/components/styles/global.css'
import { fakeBackEnd, holdAnswer, json, status } from '@/helpers/fetch/fakeBackEnd'
import { appHistory } from '@/helpers/navigation/appHistory'
import { settings } from '@/helpers/settings/settings'
import { fakeToken } from '@/helpers/tokens/fakeToken'
import { MIGRATION_STATUS } from '../config/migrationStatus'
import { signOutForTest } from '../helpers/signOutForTest'
import LoginPageContainer from './LoginPageContainer'

const geolocations = [
  { code: 'BE', name: 'Belgium', regionCode: 'be-1' },
  { code: 'CA', name: 'Canada', regionCode: 'ca-1' },
  { code: 'EU', name: 'Europe', regionCode: 'eu-1' },
]
/**
 * With these answers a login finds no provider, is refused a token and learns that the email is
 * unknown, which is the path that leads to a migration.
 */
const backEnd = {
  'GET /v2/geolocations': json({ geolocationCode: 'EU', geolocations }),
  'GET /v2/identity/context': json({ provider: null }),
  'POST /v2/oauth/token': status(400),
  'GET /v3/registrations/email-exists': status(404),
}
const tokens = json({ access_token: fakeToken(3600) })

// Signing out comes first, as the page sends a signed-in user away at once. The setting is written
// anew each time because some tests change it.
beforeEach(async () => {
  await signOutForTest()
  settings.ENABLE_OLD_ZARN_USER_MIGRATION = 'true'
  appHistory.replace('/access/login', { from: { pathname: '/order', search: '?table=7' } })
})

const open = () => renderWithStore(<LoginPageContainer />)
const button = (name: string) => page.getByRole('button', { name })

/**
 * The password is asked for in a second step, after the email has been looked up, so the two
 * fields are never filled together.
 */
const logIn = async () => {
  await page.getByLabelText('Email').fill('joris@zarn.example')
  await button('Continue').click()
  await page.getByLabelText('Password').fill('summer')
  await button('Login').click()
}

const region = () => page.getByRole('button', { name: 'Region' })

// Picking and confirming are separate steps. Canada is picked and the dialog closed, so the button
// still says Europe, yet the reopened dialog has kept the pick. Validating makes it count, and a
// page mounted anew still shows it.
test('a region counts once it is confirmed, and outlasts a detour to another page', async () => {
  fakeBackEnd(backEnd)
  const { unmount } = await open()
  await region().click()
  await expect.element(page.getByRole('radio', { name: 'Europe' })).toBeChecked()
  await page.getByRole('radio', { name: 'Canada' }).click()
  await button('Close').click()
  await expect.element(region()).toHaveTextContent('Europe')

  await region().click()
  await expect.element(page.getByRole('radio', { name: 'Canada' })).toBeChecked()
  await button('Validate').click()
  await expect.element(region()).toHaveTextContent('Canada')
  await unmount()
  await open()
  await expect.element(region()).toHaveTextContent('Canada')
  // What is stored is the regionCode of Canada, not its code CA.
  expect(localStorage.getItem('currentRegionCode')).toBe('ca-1')
})

test('whose region the back end does not know is asked for it', async () => {
  // The list comes without a geolocationCode, so no region is chosen beforehand.
  fakeBackEnd({ ...backEnd, 'GET /v2/geolocations': json({ geolocations }) })
  await open()
  await page.getByLabelText('Email').fill('joris@zarn.example')
  await button('Continue').click()
  await expect.element(page.getByRole('alert')).toHaveTextContent('Please select your country')
  await region().click()
  await page.getByRole('radio', { name: 'Canada' }).click()
  await button('Validate').click()
  // Confirming a region takes the message away, even before the form is sent again.
  await expect.element(page.getByRole('alert')).not.toBeInTheDocument()
  await button('Continue').click()
  await expect.element(page.getByLabelText('Password')).toBeVisible()
})

test.for<[who: string, path: string, next: string]>([
  ['stays at the login', '/access/login', '/order'],
  ['takes a link of the title bar', '/notifications', '/notifications'],
])('who %s while the next page comes gets there', async ([, path, next]) => {
  // Holds back the legal documents, which the login waits for before it goes on, so there is time
  // to click something else.
  const held = holdAnswer()
  const documents = 'GET /v3/legaldocuments'
  const calls = fakeBackEnd({
    ...backEnd,
    'POST /v2/oauth/token': tokens,
    [documents]: held.answer,
  })
  await open()
  await logIn()
  // The request shows that the token has been accepted and that the page is now waiting.
  await expect.poll(() => calls.map(({ name }) => name)).toContain(documents)
  // The first case names the login page itself and pushes nothing.
  if (path !== appHistory.location.pathname) appHistory.push(path)
  held.send(Response.json({ documents: [] }))
  // The button stops being busy once the login has run to its end; an earlier look at the path
  // could miss a late redirect.
  await expect.element(button('Login')).toHaveAttribute('aria-busy', 'false')
  expect(appHistory.location.pathname).toBe(next)
})

const { INVALID_CREDENTIALS, PASSWORD_WEAK, USER_MIGRATED } = MIGRATION_STATUS
const refused = 'These credentials do not match in the chosen geography.'

const lookUp = 'GET /v2/identity/context'
const token = 'POST /v2/oauth/token'

// The same code can mean different things: 404 tells of wrong credentials at the lookup, but of a
// general failure at the token, where 400 is the refusal.
test.for<[call: string, code: number, message: string]>([
  [lookUp, 404, refused],
  [lookUp, 401, 'Something went wrong'],
  [lookUp, 429, 'Something went wrong'],
  [token, 400, refused],
  [token, 403, 'Something went wrong'],
  [token, 404, 'Something went wrong'],
])('%s answered with %i tells "%s"', async ([call, code, message]) => {
  // Otherwise a refused token would go on to look for an old account, and its answers would decide
  // the message.
  settings.ENABLE_OLD_ZARN_USER_MIGRATION = 'false'
  fakeBackEnd({ ...backEnd, [call]: status(code) })
  await open()
  await page.getByLabelText('Email').fill('joris@zarn.example')
  await button('Continue').click()
  // A failed lookup shows its message before there is a password field to fill.
  if (call === token) {
    await page.getByLabelText('Password').fill('summer')
    await button('Login').click()
  }
  await expect.element(page.getByRole('alert')).toHaveTextContent(message)
})

const migration = 'POST /v1/user/migrate'
const answerMigration = (result: MIGRATION_STATUS) => ({ [migration]: json({ status: result }) })
const isKnownHere = { 'GET /v3/registrations/email-exists': status(200) }

// The last two values default to a migration that is called and enabled. An email that is
// registered here stops the move, and so does a setting of "TRUE", since it has to be spelled
// "true".
test.for<[what: string, answers: object, message: string, isAsked?: boolean, isEnabled?: string]>([
  ['has another password', answerMigration(INVALID_CREDENTIALS), refused],
  ["can't be reached", { [migration]: status(500) }, 'Something went wrong'],
  ['is none: there is one here', isKnownHere, refused, false],
  ['stays where it is in this build', {}, refused, false, 'TRUE'],
])('an old account %s', async ([, answers, message, isAsked = true, isEnabled = 'true']) => {
  settings.ENABLE_OLD_ZARN_USER_MIGRATION = isEnabled
  const calls = fakeBackEnd({ ...backEnd, ...answers })
  await open()
  await logIn()
  await expect.element(page.getByRole('alert')).toHaveTextContent(message)
  // Checks the call itself, as the same message can appear with or without a migration.
  expect(calls.some(({ name }) => name === migration)).toBe(isAsked)
})

test.for<[result: MIGRATION_STATUS, next: string]>([
  [USER_MIGRATED, '/access/validation?redirectedFrom=LoginPage'],
  [PASSWORD_WEAK, '/access/password_change'],
])('an old account whose move ends with "%s" leads to %s', async ([result, next]) => {
  // Tokens are refused until the migration has been called: the first attempt gets 400, the one
  // after the move succeeds. A login that did not try again would not reach the next page.
  let isMoved = false
  fakeBackEnd({
    ...backEnd,
    [migration]: () => {
      isMoved = true
      return Response.json({ status: result, firstName: 'Joris', lastName: 'Maes' })
    },
    'POST /v2/oauth/token': () => (isMoved ? tokens() : status(400)()),
  })
  await open()
  await logIn()
  await vi.waitFor(() =>
    expect(appHistory.location.pathname + appHistory.location.search).toBe(next),
  )
})
