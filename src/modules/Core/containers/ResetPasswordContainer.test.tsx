/*
 * Follows the link of a reset mail through the form to the page for success or failure. Each test
 * starts on an address with encoded parts, fakes the answer to the new password, and fills in the
 * form with `choosePassword`. Beyond the plain outcomes it covers a server error that leaves open
 * whether the password was changed.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { Route, Switch } from 'wouter'
import { fakeBackEnd, status } from '@/helpers/fetch/fakeBackEnd'
import { appHistory } from '@/helpers/navigation/appHistory'
import { renderWithStore } from '@/helpers/store/renderWithStore'
import ResetPasswordFailure from '../components/ResetPasswordFailure/ResetPasswordFailure'
import { pagePaths } from '../config/pagePaths'
import { signInForTest } from '../helpers/signInForTest'
import ResetPasswordContainer from './ResetPasswordContainer'

beforeEach(async () => {
  await signInForTest()
  // The parts hold encoded characters to prove that they are encoded exactly once when sent. The
  // code `c%2Fd%2B%252F` reads as `c/d+%2F` and must go out as `c%2Fd%2B%252F` again.
  appHistory.replace('/access/password_reset/a%2Fb%3D?code=c%2Fd%2B%252F')
})

/**
 * `Switch` renders the first match, so the failure page has to stand before the reset route, whose
 * wildcard would match its address too.
 */
const open = () =>
  renderWithStore(
    <Switch>
      <Route path={pagePaths.ResetPasswordFailure} component={ResetPasswordFailure} />
      <Route path={`${pagePaths.ResetPassword}/*?`} component={ResetPasswordContainer} />
    </Switch>,
  )

const choosePassword = async (password: string, confirmed: string) => {
  await page.getByLabelText('Password *', { exact: true }).fill(password)
  await page.getByLabelText('Confirm password').fill(confirmed)
  await page.getByRole('button', { name: 'Validate' }).click()
}

test.for([
  { code: 202, path: '/access/password_reset/success' },
  { code: 400, path: '/access/password_reset/failure' },
])('a new password that gets a $code leads to $path', async ({ code, path }) => {
  const calls = fakeBackEnd({ 'PUT /accounts/v1/account/password/reset': status(code) })
  await open()
  // The spaces around the first entry must neither count as a difference nor be sent.
  await choosePassword(' Sommer-27 ', 'Sommer-27')
  await vi.waitFor(() => expect(appHistory.location.pathname).toBe(path))
  expect(calls.map(({ body }) => body)).toEqual([
    { id: 'a%2Fb%3D', securityCode: 'c%2Fd%2B%252F', password: 'Sommer-27', code: 'Pirex' },
  ])
})

test('a link that is refused leads to a new one', async () => {
  fakeBackEnd({ 'PUT /accounts/v1/account/password/reset': status(400) })
  await open()
  await choosePassword('Sommer-27', 'Sommer-27')
  await page.getByRole('button', { name: 'Resend email' }).click()
  // The failure page offers a new mail, which starts again at the form for the address.
  expect(appHistory.location.pathname).toBe(pagePaths.PasswordForgotten)
})

test('a password that may have been taken is not called refused, also by the next try', async () => {
  // The first try gets 500 and the second 400; further calls would get 500.
  const codes = [500, 400]
  fakeBackEnd({
    'PUT /accounts/v1/account/password/reset': () => status(codes.shift() ?? 500)(),
  })
  await open()
  await choosePassword('Sommer-27', 'Sommer-27')
  await page.getByRole('button', { name: 'Reset your password' }).click()
  // After the 500 the password may already be changed and the link used up. The 400 that follows
  // is therefore no proof of a refusal, and the page suggests logging in with the new password.
  await choosePassword('Sommer-27', 'Sommer-27')
  await expect.element(page.getByText('log in with your new password')).toBeVisible()
  await expect.element(page.getByText('Password reset fail')).not.toBeInTheDocument()
})

test('two different passwords are not sent', async () => {
  const calls = fakeBackEnd({})
  await open()
  await choosePassword('Sommer-27', 'Sommer-28')
  const field = page.getByLabelText('Confirm password')
  await expect.element(field).toHaveAccessibleDescription(/don’t match/)
  // The focus goes to the field that has to be corrected, and nothing is sent.
  await expect.element(field).toHaveFocus()
  expect(calls).toEqual([])
})
