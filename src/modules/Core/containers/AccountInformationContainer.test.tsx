/*
 * Follows a registration from the email address to the login page against a faked back end, then
 * sign-in by an organisation and guest access. The helper open renders the page and returns a
 * getter that shows a registration by its body and other calls by name, so one list checks order
 * and content. Each test starts signed out, with guest access off, the plain browser device and a
 * page to return to.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { cleanup } from 'vitest-browser-react'
import { browserDevice } from '@/helpers/device/browserDevice'
import { provideDevice } from '@/helpers/device/device'
import { fakeBackEnd, holdAnswer, json, status } from '@/helpers/fetch/fakeBackEnd'
import { runningCalls } from '@/helpers/fetch/runningCalls'
import { appHistory } from '@/helpers/navigation/appHistory'
import { settings } from '@/helpers/settings/settings'
import { renderWithStore } from '@/helpers/store/renderWithStore'
import { store } from '@/helpers/store/store'
import { fakeToken } from '@/helpers/tokens/fakeToken'
import { hasSession } from '@/helpers/tokens/hasSession'
import { signOutForTest } from '../helpers/signOutForTest'
import AccountInformationContainer from './AccountInformationContainer'

const lookUp = 'GET /v2/identity/context'
const emailCheck = 'GET /v3/registrations/email-exists'
const registration = 'POST /v4/registrations/users'
/**
 * The smooth course: no organisation has the address, a 404 says that no account has it either,
 * and the registration is accepted.
 */
const backEnd = {
  'GET /v2/geolocations': json({
    geolocationCode: 'EU',
    geolocations: [{ code: 'EU', name: 'Europe', regionCode: 'eu-1' }],
  }),
  [lookUp]: json({ provider: null }),
  [emailCheck]: status(404),
  [registration]: status(202),
}

beforeEach(async () => {
  await signOutForTest()
  // Where the user was headed; the first test expects it on the login page, query included.
  sessionStorage.setItem('returnUrl', '/order?table=7')
  settings.USE_GUEST_ACCESS = ''
  provideDevice(browserDevice)
  appHistory.replace('/account/information')
})

const open = async (answers: Record<string, () => Response> = {}) => {
  const calls = fakeBackEnd({ ...backEnd, ...answers })
  await renderWithStore(<AccountInformationContainer />)
  // Leaves out the first call, the fetch of the geolocations on opening.
  return () => calls.slice(1).map(({ name, body }) => (name === registration ? body : name))
}
const button = (name: string) => page.getByRole('button', { name, exact: true })
const field = (name: string | RegExp) => page.getByRole('textbox', { name })

const typeEmail = async () => {
  await field('Email address').fill('ada@site.example')
  await button('Continue').click()
}
const typeDetails = async (confirmation: string) => {
  // The blanks are dropped before sending, so the body has "Ada".
  await field('First Name').fill(' Ada ')
  await field('Last Name').fill('Byron')
  // Anchored at the start, because "Password" alone would also find the field "Confirm Password".
  await field(/^Password/).fill('Welcome-1')
  await field('Confirm Password').fill(confirmation)
  await button('Sign up').click()
}
const ada = {
  email: 'ada@site.example',
  firstName: 'Ada',
  lastName: 'Byron',
  password: 'Welcome-1',
}

test('who registers is thanked on the login page, which still leads to the page asked for', async () => {
  const getCalls = await open()
  await typeEmail()
  await typeDetails('Welcome-2')
  await expect.element(page.getByText(/don’t match/)).toBeVisible()
  // A trailing blank is no difference, so this confirmation passes where Welcome-2 did not.
  await field('Confirm Password').fill('Welcome-1 ')
  await button('Sign up').click()
  await vi.waitFor(() => expect(appHistory.location.pathname).toBe('/access/login'))
  // There is one registration only, so the mismatch never left the form, and the unchanged address
  // was not checked again.
  expect(getCalls()).toEqual([lookUp, emailCheck, ada])
  expect(appHistory.location.state).toMatchObject({
    from: { pathname: '/order?table=7' },
    notification: { look: 'success', title: 'Thank you for registering' },
  })
  expect(localStorage.getItem('userEmail')).toBe('ada@site.example')
})

test('an address that has an account is refused before anything else is asked', async () => {
  await open({ [emailCheck]: status(200) })
  await typeEmail()
  await expect.element(page.getByText(/There is already an account/)).toBeVisible()
  await expect.element(field('First Name')).not.toBeInTheDocument()
})

test('an address that is changed later is checked as well', async () => {
  const getCalls = await open()
  await typeEmail()
  const email = 'grace@site.example'
  await field('Email address').fill(email)
  await typeDetails('Welcome-1')
  // The new address goes through both lookups before anything is registered with it.
  await vi.waitFor(() =>
    expect(getCalls()).toEqual([lookUp, emailCheck, lookUp, emailCheck, { ...ada, email }]),
  )
})

test('a registration without an answer may have worked: the app looks for the account', async () => {
  // Two checks for each attempt, one before registering and one after the lost answer. The first
  // attempt finds no account either time and stays undecided; the second finds one at its last
  // check, and the user goes on to the login page.
  const checks = [404, 404, 404, 200]
  const getCalls = await open({
    [emailCheck]: () => status(checks.shift() ?? 500)(),
    [registration]: status(504),
  })
  await typeEmail()
  await typeDetails('Welcome-1')
  await expect.element(page.getByRole('alert')).toHaveTextContent('we don’t know yet')
  await button('Sign up').click()
  await vi.waitFor(() => expect(appHistory.location.pathname).toBe('/access/login'))
  const attempt = [lookUp, emailCheck, ada, emailCheck]
  expect(getCalls()).toEqual([...attempt, ...attempt])
})

test('who has lost the network since the page came learns that', async () => {
  await open()
  await typeEmail()
  await expect.element(field('First Name')).toBeVisible()
  // Only what the browser says of the network changes. The fake would still answer, so the message
  // has to come from asking the browser.
  const network = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false)
  await typeDetails('Welcome-1')
  await expect.element(page.getByRole('alert')).toHaveTextContent('No internet connection')
  network.mockRestore()
})

test("an organisation's address leads to its sign-in page", async () => {
  const openInAppBrowser = vi.fn(async () => {})
  // Replaces just the opener, so no window opens and the address can be checked.
  provideDevice({ ...browserDevice, openInAppBrowser })
  const signInPage = 'https://idp.example/sign-in'
  const getCalls = await open({ [lookUp]: json({ provider: 'Nelts', tokenUrlV2: signInPage }) })
  await typeEmail()
  await vi.waitFor(() =>
    expect(openInAppBrowser).toHaveBeenCalledWith(signInPage, expect.anything()),
  )
  // With an organisation in charge of the sign-in, nobody asks whether an account exists.
  expect(getCalls()).not.toContain(emailCheck)
})

test('guests come in only where the build lets them', async () => {
  // Only "true" in lower case lets guests in.
  settings.USE_GUEST_ACCESS = 'TRUE'
  await open()
  await expect.element(button('Continue as guest')).not.toBeInTheDocument()
  // Removes the first page, so the button found next can only belong to the second.
  await cleanup()
  settings.USE_GUEST_ACCESS = 'true'
  await open({ 'POST /v3/registrations/guestusers': json({ access_token: fakeToken(3600) }) })
  await button('Continue as guest').click()
  await vi.waitFor(() => expect(appHistory.location.pathname).toBe('/'))
  expect(store.getState().Core.user.isGuest).toBe(true)
})

test('who goes back while a guest access is being made does not become a guest', async () => {
  settings.USE_GUEST_ACCESS = 'true'
  const held = holdAnswer()
  const calls = fakeBackEnd({ ...backEnd, 'POST /v3/registrations/guestusers': held.answer })
  await renderWithStore(<AccountInformationContainer />)
  await button('Continue as guest').click()
  // Makes sure that the request is under way before the user leaves.
  await vi.waitFor(() => expect(calls.at(-1)?.name).toBe('POST /v3/registrations/guestusers'))
  appHistory.replace('/access/login')
  held.send(Response.json({ access_token: fakeToken(3600) }))
  // Waits until the late answer has been dealt with; checked sooner, the session could be missing
  // merely because it had not begun yet.
  await vi.waitFor(() => expect(runningCalls.areAny()).toBe(false))
  expect(hasSession()).toBe(false)
})
