/*
 * Plays the password change of somebody whose old account is being moved, from the filled form to
 * the page it ends on. The old account lies in `userMigration`, outside the store, so it is set
 * anew before each test. `backEnd` holds the answers of a move that works, and a test passes
 * `open` just those that differ.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { fakeBackEnd, json, status } from '@/helpers/fetch/fakeBackEnd'
import { appHistory } from '@/helpers/navigation/appHistory'
import { renderWithStore } from '@/helpers/store/renderWithStore'
import { fakeToken } from '@/helpers/tokens/fakeToken'
import { MIGRATION_STATUS } from '../config/migrationStatus'
import { signOutForTest } from '../helpers/signOutForTest'
import { userMigration } from '../helpers/userMigration'
import PasswordChangeContainer from './PasswordChangeContainer'

const { PASSWORD_WEAK, USER_MIGRATED } = MIGRATION_STATUS
const account = { email: 'marta@zarn.example', oldPassword: 'summer' }

beforeEach(async () => {
  await signOutForTest()
  userMigration.current = { ...account, firstName: 'Marta', lastName: 'Kowalska' }
  appHistory.replace('/access/password_change')
})

const migration = 'POST /v1/user/migrate'
const emailCheck = 'GET /v3/registrations/email-exists'
const login = 'POST /v2/oauth/token'
/**
 * In this default case the address is not yet registered, the move succeeds, and the login returns
 * a token.
 */
const backEnd = {
  [emailCheck]: status(404),
  [migration]: json({ status: USER_MIGRATED }),
  [login]: json({ access_token: fakeToken(3600) }),
}

const open = async (answers: Record<string, () => Response> = {}) => {
  // The answers of the test are spread last and so replace the defaults under the same key.
  const calls = fakeBackEnd({ ...backEnd, ...answers })
  await renderWithStore(<PasswordChangeContainer />)
  return calls
}
const changePassword = async () => {
  await page.getByRole('textbox', { name: /^Password/ }).fill('Sommer-24')
  // The leading space is on purpose: the two entries must still count as equal, and the first test
  // expects `Sommer-24` to be sent.
  await page.getByRole('textbox', { name: 'Confirm password' }).fill(' Sommer-24')
  await page.getByRole('button', { name: 'Continue' }).click()
}
const expectPage = (path: string) =>
  vi.waitFor(() => expect(appHistory.location.pathname).toBe(path))

test('a new password moves the old account and signs its owner in', async () => {
  const calls = await open()
  await expect.element(page.getByRole('heading', { name: 'Welcome Marta Kowalska' })).toBeVisible()
  await changePassword()
  await expectPage('/access/validation')
  expect(calls.find(({ name }) => name === migration)?.body).toMatchObject({
    email: account.email,
    password: account.oldPassword,
    newPassword: 'Sommer-24',
  })
  // The account with its old password must not outlast a successful login.
  expect(userMigration.current).toBeUndefined()
})

// Both answers keep the user on the form, with a message that tells a weak password from a failed
// call.
test.for<[what: string, answer: () => Response, message: string]>([
  ['is weak as well', json({ status: PASSWORD_WEAK }), 'Password must contain at least 8'],
  ['did not get through', status(503), 'Something went wrong'],
])('says that the new password %s', async ([, answer, message]) => {
  await open({ [migration]: answer })
  await changePassword()
  await expect.element(page.getByRole('alert')).toHaveTextContent(message)
})

test('who has the account already, but not the password, goes on at the login', async () => {
  // The address exists already and the login refuses the new password. The user must land on the
  // login page, with the address stored for it.
  await open({ [emailCheck]: status(200), [login]: status(400) })
  await changePassword()
  await expectPage('/access/login')
  expect(localStorage.getItem('userEmail')).toBe(account.email)
})

test('after a reload, which forgets the old account, the login comes first', async () => {
  // A reload empties the memory that holds the account, which is imitated here by clearing it.
  userMigration.current = undefined
  await open()
  await expectPage('/access/login')
})
