/*
 * Drives the account pages in a browser against a faked back end and the app's one shared store.
 * The helper open installs the answers, loads a user, forgets the calls made so far, sets the
 * address and only then renders; it returns a getter for the calls that follow. Store, settings
 * and address outlive a test, so each one begins with a sign-in and ends with the brand set back.
 * The cases go from what different users see to changes of number, preferences and password and to
 * deletion, and they tell a refusal apart from a lost answer.
 */
import { ToastContainer } from 'react-toastify'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { renderWithStore } from '@/helpers/store/renderWithStore'
import '@/components/styles/global.css'
import { fakeBackEnd, holdAnswer, json, type SentCall, status } from '@/helpers/fetch/fakeBackEnd'
import { legalDocTypeNamesToCodeMap as codes } from '@/helpers/legal/legalDocType'
import { appHistory } from '@/helpers/navigation/appHistory'
import { settings } from '@/helpers/settings/settings'
import { store } from '@/helpers/store/store'
import { isLoggedIn } from '@/helpers/tokens/isLoggedIn'
import { returnUserContext } from '../api/returnUserContext'
import { signInForTest } from '../helpers/signInForTest'
import { userContext } from '../mockResponse/userContext'
import type { UserContext } from '../types/UserContext'
import Account from './Account'

beforeEach(signInForTest)
// Tests of another brand set the name themselves. Without this, later ones would run under
// Rudozuzer's rules, for instance with no field for the old password.
afterEach(() => {
  settings.APP_NAME = 'Pirex'
})

const open = async (
  path: string,
  answers: Record<string, (call: SentCall) => Response | Promise<Response>> = {},
  context: Partial<UserContext> = {},
) => {
  // The caller's answers come last, so a test can replace the provider lookup, as the first one
  // does for the organisation.
  const calls = fakeBackEnd({ 'GET /v2/identity/context': json({ provider: null }), ...answers })
  await store.dispatch(returnUserContext({ ...userContext, ...context }))
  // Empties the array in place, because the fake goes on adding to this same one and the getter
  // below reads it.
  calls.splice(0)
  appHistory.replace(path)
  // Failures may be told in a toast, which needs its container beside the page.
  await renderWithStore(
    <>
      <ToastContainer />
      <Account />
    </>,
  )
  // Filters when called, not now, so a test sees what has been sent up to that moment. The
  // provider lookup is left out to keep the expected lists to the calls under test.
  return () => calls.filter(({ name }) => name !== 'GET /v2/identity/context')
}
/**
 * Without exact, a name would also match as part of a longer one, whatever its case.
 */
const button = (name: string) => page.getByRole('button', { name, exact: true })
/**
 * Navigation may wait for an answer, so the path is polled instead of read once.
 */
const expectPath = (path: string) =>
  vi.waitFor(() => expect(appHistory.location.pathname).toBe(path))

const imprint = { id: 'imprint', type: { value: codes.imprint } }
/**
 * Having this acknowledgement is what gives a user of the default brand the row for the terms of
 * sale, with a link to the acknowledged version.
 */
const consent = { documentId: 'sales', type: { value: codes.terms_of_sales }, acknowledgedOn: '' }

/**
 * Both groups are in the order of the page. Password stands between them and belongs to neither,
 * since guests and an organisation's users do not get it.
 */
const own = ['Full name', 'Email', 'Current site', 'Mobile number', 'Communication preferences']
const legal = ['Language', 'Terms & conditions', 'Privacy policy']
test.for([
  { user: 'a user', rows: [...own, 'Password', ...legal, 'Delete my account'] },
  {
    user: 'who has agreed to terms of sale',
    acknowledgements: [consent],
    documents: [imprint],
    rows: [...own, 'Password', ...legal, 'Imprint', 'Terms of sale', 'Delete my account'],
    terms: '/legal/terms_of_sales/acknowledged',
  },
  {
    user: 'who signs in at an organisation',
    provider: 'Nelts',
    rows: [...own, ...legal, 'Delete my account'],
  },
  {
    user: 'a guest where all may read the terms of sale',
    brand: 'Rudozuzer',
    support: 'help@a.example',
    isGuest: true,
    rows: ['Current site', ...legal, 'Terms of sale'],
    terms: '/legal/terms_of_sales/current',
    buttons: ['Log out', 'Register or login', 'Support'],
  },
  {
    user: 'who has nobody to write to',
    brand: 'Rudozuzer',
    rows: [...own, 'Password', ...legal, 'Terms of sale', 'Delete my account'],
    terms: '/legal/terms_of_sales/current',
  },
])('the account page shows $user what is theirs', async details => {
  // The defaults describe an ordinary user of the default brand, so a case names only what
  // differs.
  const { rows, brand = 'Pirex', provider = null, terms, buttons = ['Log out'] } = details
  const { isGuest, acknowledgements, documents = [], support = '' } = details
  settings.APP_NAME = brand
  settings.SUPPORT_EMAIL = support
  store.dispatch({ type: 'LOGGED_IN', username: 'ada', isGuest })
  store.dispatch({ type: 'ALL_LEGAL_DOCUMENTS_RETURNED', documents, fetchedAt: new Date() })
  if (acknowledgements) store.dispatch({ type: 'ACKNOWLEDGMENTS_RETURNED', acknowledgements })
  // Account has no route for this address, so it falls through to the account page, which the rows
  // then prove.
  await open('/account/food_preferences', { 'GET /v2/identity/context': json({ provider }) })

  const getTexts = (selector: string) =>
    Array.from(document.querySelectorAll(selector), ({ textContent }) => textContent)
  // Compares the whole list, so a row too many or in the wrong place fails as well as a missing
  // one. It is polled because the provider's answer, on which the password row depends, comes
  // later.
  await vi.waitFor(() => expect(getTexts('li [id$="-label"]')).toEqual(rows))
  // Buttons inside dialogs do not count as the page's own.
  expect(getTexts('.button:not(dialog *)')).toEqual(buttons)
  // Where there is no link, query gives null and the address becomes undefined, which equals the
  // terms that such a case leaves out.
  const link = page.getByRole('link', { name: 'Terms of sale' }).query()
  expect(link?.getAttribute('href')).toBe(terms)
})

test('a mobile number that is refused stays, with the reason, until it is mended', async () => {
  // The first call is refused and the second accepted; a third would get a 500.
  const answers = [400, 202]
  const getCalls = await open('/account', {
    'POST /v2/user/context': () => status(answers.shift() ?? 500)(),
  })
  const row = page.getByRole('button', { name: 'Mobile number' })
  await row.click()
  const field = page.getByRole('textbox')
  // Confirming an untouched number just closes the field. That this sends nothing is checked
  // below, together with the invalid numbers.
  await button('Confirm').click()
  await expect.element(field).not.toBeInTheDocument()
  await row.click()
  // The first two come to the same five digits once the separators are gone, and the third has
  // letters in it.
  for (const typed of ['12345', '12.3 4-5', '+33 six 12345']) {
    await field.fill(typed)
    await button('Confirm').click()
    await expect.element(field).toHaveAccessibleDescription('Enter a valid phone number')
  }
  expect(getCalls()).toEqual([])

  // Separators may be typed but are not sent: +1 23.45-67 goes out as +1234567, in both attempts.
  await field.fill('+1 23.45-67')
  await button('Confirm').click()
  await expect.element(field).toHaveAccessibleDescription(/your change was not saved/)
  // After the refusal the field keeps the text as it was typed, not the form that was sent.
  await expect.element(field).toHaveValue('+1 23.45-67')
  await button('Confirm').click()
  await expect.element(row).toHaveTextContent('+1234567')
  expect(getCalls().map(({ body }) => body)).toEqual(Array(2).fill({ mobile: '+1234567' }))
})

test('a mobile number whose answer got lost is looked up before anybody hears of it', async () => {
  const mobile = '+1234567'
  // What a read of the user finds. It changes halfway, while the saving itself gets a 504 both
  // times.
  let stored = userContext
  await open('/account', {
    'POST /v2/user/context': status(504),
    'GET /v2/user/context': () => Response.json(stored),
  })
  const row = page.getByRole('button', { name: 'Mobile number' })
  const field = page.getByRole('textbox')
  await row.click()
  await field.fill(mobile)
  await button('Confirm').click()
  await expect.element(field).toHaveAccessibleDescription(/we don’t know yet/)
  // As if the lost change had arrived after all: the next save is unanswered again, but the read
  // now finds +1234567 and the field closes as after a success.
  stored = { ...userContext, mobile }
  await button('Confirm').click()
  await expect.element(row).toHaveTextContent(mobile)
  await expect.element(field).not.toBeInTheDocument()
})

test('answers that the back end refuses are still there on the next visit', async () => {
  const codes = [400, 202]
  // Both preferences start out undefined, so the first call can carry one answer without the
  // other.
  const getCalls = await open(
    '/account/communication_preferences',
    { 'POST /v2/user/communicationpreferenceslite': () => status(codes.shift() ?? 500)() },
    { allowOffers: undefined, allowContent: undefined },
  )
  const offers = page.getByRole('radiogroup', { name: /offers and promotions/ })
  await offers.getByRole('radio', { name: 'Yes' }).click()
  await button('Apply').click()
  // A refusal does not hold the user on the form; they are back on the account page and learn of
  // it from a toast.
  await expectPath('/account')
  const toast = page.getByText('your change was not saved')
  // The toast is dismissed here so that the check at the end can only find a new one.
  await toast.click()
  await expect.element(toast).not.toBeInTheDocument()

  await page.getByRole('link', { name: 'Communication preferences' }).click()
  // The choice outlives the form because Account holds it above the routes.
  await expect.element(offers.getByRole('radio', { name: 'Yes' })).toBeChecked()
  const content = page.getByRole('radiogroup', { name: /content/ })
  await content.getByRole('radio', { name: 'No' }).click()
  await button('Apply').click()
  const both = { allowOffers: '224960000', allowContent: '224960001' }
  await vi.waitFor(() => expect(store.getState().Core.user.communicationPreferences).toEqual(both))
  // The second call repeats the offers answer, as the first one was never stored.
  expect(getCalls().map(({ body }) => body)).toEqual([{ allowOffers: '224960000' }, both])
  expect(toast.query()).toBeNull()
})

const typePasswords = async (password: string, confirmation: string) => {
  // Exact, because a partial match ignores case, and the label of the second field contains "type
  // in your new password" as well.
  await page.getByLabelText('Type in your new password *', { exact: true }).fill(password)
  await page.getByLabelText('Re-type in your new password').fill(confirmation)
  await button('Change password').click()
}
const passwordChange = 'POST /v2/user/password'

test('a password that the back end does not take is still there for another attempt', async () => {
  const codes = [400, 200]
  const getCalls = await open('/account/password_change', {
    // Builds a new response for each call, since a body can be read only once.
    [passwordChange]: () => Response.json({ Detail: 'Too short' }, { status: codes.shift() }),
  })
  // Blanks at the edges are dropped before sending: " Welcome-1" goes out as "Welcome-1", and "
  // Sommer-27 " agrees with its confirmation "Sommer-27".
  await page.getByLabelText('Your old password').fill(' Welcome-1')
  await typePasswords(' Sommer-27 ', 'Sommer-27')
  await expectPath('/account/password_change/failure')
  // On the failure page this button leads back to the form; the next press sends the passwords
  // again.
  await button('Change password').click()
  // Account keeps the refused passwords, so the form returns as it was typed, leading blank
  // included.
  await expect.element(page.getByLabelText('Your old password')).toHaveValue(' Welcome-1')
  expect(page.getByText('Correct input icon').elements()).toHaveLength(4)
  await button('Change password').click()
  await expectPath('/account/password_change/success')
  expect(getCalls().map(({ body }) => body)).toEqual(
    Array(2).fill({ password: 'Sommer-27', old_password: 'Welcome-1' }),
  )
})

test('an old password may end with a blank', async () => {
  const refusal = { Detail: 'Old Password is not valid' }
  await open('/account/password_change', {
    // Accepts only an old password that still has its final blank and calls all others wrong, so
    // reaching the success page proves that the blank was sent.
    [passwordChange]: ({ body }) =>
      JSON.stringify(body).includes('"Welcome-1 "')
        ? new Response(null, { status: 204 })
        : Response.json(refusal, { status: 400 }),
  })
  await page.getByLabelText('Your old password').fill('Welcome-1 ')
  await typePasswords('Sommer-27', 'Sommer-27')
  await expectPath('/account/password_change/success')
})

test('nobody is told that a password is still the old one while that is not known', async () => {
  const refusal = Response.json({ Detail: 'Old Password is not valid' }, { status: 400 })
  // The first answer leaves open whether the change was made; the second then refuses the old
  // password.
  const answers = [new Response(null, { status: 500 }), refusal]
  await open('/account/password_change', {
    [passwordChange]: () => answers.shift() ?? Response.error(),
  })
  const oldPassword = page.getByLabelText('Your old password')
  await oldPassword.fill('Welcome-1')
  await typePasswords('Sommer-27', 'Sommer-27')
  await expect.element(page.getByText('we don’t know yet whether it worked')).toBeVisible()
  // The first press returns to the form, which still holds the passwords, and the second sends
  // them again.
  await button('Change password').click()
  await button('Change password').click()
  // If the unanswered try did work, the old password is refused because it has been replaced, so
  // the message must not simply call it wrong.
  await expect.element(oldPassword).toHaveAccessibleDescription(/last try may have worked/)
})

test('a wrong old password or confirmation keeps the user, and what was typed, on the form', async () => {
  const refusal = { Detail: 'Old Password is not valid' }
  const getCalls = await open('/account/password_change', {
    [passwordChange]: () => Response.json(refusal, { status: 400 }),
  })
  const oldPassword = page.getByLabelText('Your old password')
  const confirmation = page.getByLabelText('Re-type in your new password')
  await typePasswords('  ', '')
  await expect.element(oldPassword).toHaveAccessibleDescription('Your old password is required')
  await expect.element(confirmation).toHaveAccessibleDescription('Confirm password is required')

  await oldPassword.fill('Welcome-2')
  await typePasswords('Sommer-27', 'Sommer-28')
  await expect.element(confirmation).toHaveAccessibleDescription(/don’t match/)
  // Both rounds so far were stopped by the form itself; the next one is the first to reach the
  // back end.
  expect(getCalls()).toEqual([])

  await typePasswords('Sommer-27', 'Sommer-27')
  // With no earlier try left open, the same refusal is told plainly as a mismatch.
  await expect.element(oldPassword).toHaveAccessibleDescription('Old password does not match')
  await expect.element(confirmation).toHaveValue('Sommer-27')
})

test.for([
  ['a wrong old password', Response.json({ Detail: 'Old Password is not valid' }, { status: 400 })],
  ['no answer', new Response(null, { status: 500 })],
] as const)('who has left the form learns of %s where they are', async ([, answer]) => {
  // Holding the answer back fixes the order: the user leaves first, and the answer comes after.
  const held = holdAnswer()
  await open('/account/password_change', { [passwordChange]: held.answer })
  await page.getByLabelText('Your old password').fill('Welcome-2')
  await typePasswords('Sommer-27', 'Sommer-27')
  appHistory.push('/account/language')
  held.send(answer)
  await expect.element(page.getByText(/your change was not saved|whether it worked/)).toBeVisible()
  // A late answer may raise a toast but must not pull the user to another page.
  expect(appHistory.location.pathname).toBe('/account/language')
})

test('one brand asks for no old password', async () => {
  settings.APP_NAME = 'Rudozuzer'
  const getCalls = await open('/account/password_change', { [passwordChange]: status(204) })
  await typePasswords('Sommer-27', 'Sommer-27')
  await expectPath('/account/password_change/success')
  // The body has no old_password at all, rather than an empty one.
  expect(getCalls().map(({ body }) => body)).toEqual([{ password: 'Sommer-27' }])
})

const deletion = 'DELETE /v2/user/deleteuser'
/**
 * A locator looks for its element only when used, so it can stand here before anything is
 * rendered.
 */
const word = page.getByRole('textbox')

// Case and a trailing blank both count as differences, and an empty field gets a message of its
// own.
test.for([
  { typed: '', message: 'Write "DELETE" is required' },
  { typed: 'delete', message: 'Words are not matching' },
  { typed: 'DELETE ', message: 'Words are not matching' },
])('"$typed" deletes no account', async ({ typed, message }) => {
  const getCalls = await open('/account/delete')
  await word.fill(typed)
  await button('Delete my account').click()
  await expect.element(word).toHaveAccessibleDescription(message)
  expect(getCalls()).toEqual([])
})

// Only a 200 ends the sign-in. After 202 and 204 the user sees the success page and stays signed
// in, as they do after a failure.
test.for([
  { code: 200, path: '/', isSignedIn: false },
  { code: 202, path: '/account/deletion/success', isSignedIn: true },
  { code: 204, path: '/account/deletion/success', isSignedIn: true },
  { code: 422, path: '/account/deletion/failure', isSignedIn: true },
])('a deletion that gets a $code ends at $path', async ({ code, path, isSignedIn }) => {
  await open('/account/delete', { [deletion]: status(code) })
  // Accents are forgiven although case is not: DÉLETE passes for DELETE.
  await word.fill('DÉLETE')
  await button('Delete my account').click()
  await expectPath(path)
  expect(isLoggedIn()).toBe(isSignedIn)
})
